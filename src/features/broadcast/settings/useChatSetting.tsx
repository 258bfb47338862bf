import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Alert } from '@/components/alerts/Alert';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { BottomLayerChatSetting } from './BottomLayerChatSetting';

/** The way to the chat's settings, which there are only while there is a chat. */
export function useChatSetting() {
  const { t } = useTranslation();
  const layer = useRef<BottomLayerHandle>(null);
  const [isTooEarly, setIsTooEarly] = useState(false);
  return {
    handleBottomLayerChatSetting() {
      if (useBroadcastStore.getState().startBroadcast) layer.current?.expand();
      else setIsTooEarly(true);
    },
    renderBottomLayerChatSetting: () => <BottomLayerChatSetting ref={layer} />,
    renderChatSettingAlert: () => (
      <Alert
        visible={isTooEarly}
        title={t('broadcast.chatSettingLimitAlertTitle')}
        buttonType="c"
        onClose={() => setIsTooEarly(false)}
      />
    ),
  };
}
