import { useRef } from 'react';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { useStudioAlert } from '../hooks/useStudioAlert';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { BottomLayerChatSetting } from './BottomLayerChatSetting';

const alerts = { TOO_EARLY: { title: 'broadcast.chatSettingLimitAlertTitle' } };

/** The way to the chat's settings, which there are only while there is a chat. */
export function useChatSetting() {
  const layer = useRef<BottomLayerHandle>(null);
  const { showAlert, renderAlert } = useStudioAlert(alerts);
  return {
    handleBottomLayerChatSetting() {
      if (useBroadcastStore.getState().startBroadcast) layer.current?.expand();
      else showAlert('TOO_EARLY');
    },
    renderBottomLayerChatSetting: () => <BottomLayerChatSetting ref={layer} />,
    renderChatSettingAlert: renderAlert,
  };
}
