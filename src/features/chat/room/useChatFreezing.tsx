import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { usePostChatIceMutation } from '@/api/queries/chat';
import { toFailureText } from '@/api/toFailureText';
import { Alert } from '@/components/alerts/Alert';
import { useToast } from '@/design/toast/useToast';
import { useSdkStore } from '../useSdkStore';
import type { ChatPlace } from './ChatPlace';

/** Freezes the chat for its viewers, or thaws it. Managers may where the streamer lets them. The relay tells everybody. */
export function useChatFreezing({ channelId, relation: { isStreamer } }: Pick<ChatPlace, 'channelId' | 'relation'>) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const [isRefused, setIsRefused] = useState(false);

  const freeze = usePostChatIceMutation({
    onError(error) {
      if (isStreamer) addToast({ message: toFailureText(error) });
      else setIsRefused(true);
    },
  });

  return {
    handleChatFreezing() {
      const { iceStatus, isPermitIceModeToManager } = useSdkStore.getState().channelOption;
      if (!isStreamer && !isPermitIceModeToManager) setIsRefused(true);
      else freeze.mutate({ streamerChannelId: channelId, isChatIce: iceStatus === 0 });
    },
    renderFreezingAlert: () => (
      <Alert
        visible={isRefused}
        title={t('live.limitChatFreezingAlertTitleMsg')}
        buttonType="c"
        onClose={() => setIsRefused(false)}
      />
    ),
  };
}
