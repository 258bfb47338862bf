import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Alert } from '@/components/alerts/Alert';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { sendStudioAction } from '../state/sendStudioAction';
import { getPreviewAction, getVideoFrameRateAction } from '../state/studioActions';
import { BroadcastScreenFrame } from '../state/studioEnums';
import type { BroadcastScreenQuality } from '../state/studioEnums';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { BottomLayerBroadcastFrameSetting } from './BottomLayerBroadcastFrameSetting';
import { BottomLayerBroadcastQualitySetting } from './BottomLayerBroadcastQualitySetting';
import { BottomSheetBcChatNoticeSetting } from './BottomSheetBcChatNoticeSetting';
import { BottomSheetBcChatRuleSetting } from './BottomSheetBcChatRuleSetting';
import { useChatTextEditor } from './useChatTextEditor';

const { setBroadcastFrame, setBroadcastScreenQuality } = useBroadcastStore.getState();

function onChangeQualityValue(quality: BroadcastScreenQuality) {
  sendStudioAction(getPreviewAction(quality));
  setBroadcastScreenQuality(quality);
}

/** How the stream looks, and the texts of its chat. Whoever calls this draws what opens from it. */
export function useBroadcastSetting() {
  const { t } = useTranslation();
  const quality = useRef<BottomLayerHandle>(null);
  const frame = useRef<BottomLayerHandle>(null);
  const broadcastSetting = useBroadcastStore((state) => state.broadcastSetting);
  const [isRefused, setIsRefused] = useState(false);
  const notice = useChatTextEditor('notice');
  const rule = useChatTextEditor('rule');

  function onChangeFrameValue(value: BroadcastScreenFrame) {
    if (value === BroadcastScreenFrame.FPS_60 && !useBroadcastStore.getState().isSupported60Fps) {
      setIsRefused(true);
      return;
    }
    sendStudioAction(getVideoFrameRateAction(value));
    setBroadcastFrame(value);
  }

  return {
    broadcastSetting,
    isChatNotice: notice.isExposed,
    isChatRule: rule.isExposed,
    handleBottomLayerBroadcastQualitySetting: () => quality.current?.expand(),
    handleBottomLayerBroadcastFrameSetting: () => frame.current?.expand(),
    handleBottomSheetBcChatNoticeSetting: notice.open,
    handleBottomSheetBcChatRuleSetting: rule.open,
    renderSettings: () => (
      <>
        <BottomLayerBroadcastQualitySetting
          ref={quality}
          qualityValue={broadcastSetting.quality}
          onChangeQualityValue={onChangeQualityValue}
        />
        <BottomLayerBroadcastFrameSetting
          ref={frame}
          frameValue={broadcastSetting.frame}
          onChangeFrameValue={onChangeFrameValue}
        />
        <BottomSheetBcChatNoticeSetting {...notice.editor} />
        <BottomSheetBcChatRuleSetting {...rule.editor} />
        <Alert
          visible={isRefused}
          title={t('broadcast.broadcastNotSupportSettingAlertTitle')}
          buttonType="c"
          onClose={() => setIsRefused(false)}
        />
      </>
    ),
  };
}
