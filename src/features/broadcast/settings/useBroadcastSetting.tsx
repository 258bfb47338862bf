import { useRef } from 'react';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { useStudioAlert } from '../hooks/useStudioAlert';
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

const alerts = { NOT_SUPPORTED: { title: 'broadcast.broadcastNotSupportSettingAlertTitle' } };

const { setBroadcastFrame, setBroadcastScreenQuality } = useBroadcastStore.getState();

function onChangeQualityValue(quality: BroadcastScreenQuality) {
  sendStudioAction(getPreviewAction(quality));
  setBroadcastScreenQuality(quality);
}

/** How the stream looks, and the texts of its chat. Whoever calls this draws what opens from it. */
export function useBroadcastSetting() {
  const quality = useRef<BottomLayerHandle>(null);
  const frame = useRef<BottomLayerHandle>(null);
  const broadcastSetting = useBroadcastStore((state) => state.broadcastSetting);
  const { showAlert, renderAlert } = useStudioAlert(alerts);
  const notice = useChatTextEditor('notice');
  const rule = useChatTextEditor('rule');

  function onChangeFrameValue(value: BroadcastScreenFrame) {
    if (value === BroadcastScreenFrame.FPS_60 && !useBroadcastStore.getState().isSupported60Fps) {
      showAlert('NOT_SUPPORTED');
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
        {notice.renderQuestion()}
        {rule.renderQuestion()}
        {renderAlert()}
      </>
    ),
  };
}
