import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { BottomLayerListItem } from '@/design/rows/BottomLayerListItem';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { qualityLabels } from './BottomLayerBroadcastQualitySetting';
import { StudioLayer } from './StudioLayer';
import { useBroadcastSetting } from './useBroadcastSetting';

const toState = (isOn: boolean) => (isOn ? 'On' : 'Off');

/** How the stream looks, which is settled before it starts, and the texts of its chat. */
export function BottomLayerBroadcastSetting({ ref }: { ref?: Ref<BottomLayerHandle> }) {
  const { t } = useTranslation();
  const startBroadcast = useBroadcastStore((state) => state.startBroadcast);
  const setting = useBroadcastSetting();
  const { quality, frame } = setting.broadcastSetting;
  const qualityLabel = qualityLabels.find(({ value }) => value === quality)?.label;
  return (
    <>
      <StudioLayer ref={ref}>
        <ScrollView showsVerticalScrollIndicator={false}>
          {!startBroadcast && (
            <>
              <BottomLayerListItem
                label={t('broadcast.bottomLayerBroadcastQualitySetttingLabel')}
                showSubTitle
                subTitle={qualityLabel && t(qualityLabel)}
                onPress={setting.handleBottomLayerBroadcastQualitySetting}
              />
              <BottomLayerListItem
                label={t('broadcast.bottomLayerBroadcastFrameSetttingLabel')}
                showSubTitle
                subTitle={`${frame}fps`}
                onPress={setting.handleBottomLayerBroadcastFrameSetting}
              />
            </>
          )}
          <BottomLayerListItem
            label={t('broadcast.bottomLayerChatNoticeSetttingLabel')}
            showSubTitle
            subTitle={toState(setting.isChatNotice)}
            onPress={setting.handleBottomSheetBcChatNoticeSetting}
          />
          <BottomLayerListItem
            label={t('broadcast.bottomLayerChatRuleSetttingLabel')}
            showSubTitle
            subTitle={toState(setting.isChatRule)}
            onPress={setting.handleBottomSheetBcChatRuleSetting}
          />
        </ScrollView>
      </StudioLayer>
      {setting.renderSettings()}
    </>
  );
}
