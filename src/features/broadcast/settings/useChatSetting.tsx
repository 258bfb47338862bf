import { useRef } from 'react';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { useStudioAlert } from '../hooks/useStudioAlert';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { BottomLayerChatSetting } from './BottomLayerChatSetting';

const alerts = { TOO_EARLY: { title: 'broadcast.chatSettingLimitAlertTitle' } };

/** Opens the chat's settings. Before the stream there is no chat, and an alert says so. */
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
