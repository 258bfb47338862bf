import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { usePostChatIceMutation } from '@/api/queries/chat';
import { toFailureText } from '@/api/toFailureText';
import { Alert } from '@/components/alerts/Alert';
import { useToast } from '@/design/toast/useToast';
import { useSdkStore } from '../useSdkStore';

interface Options {
  /** Whose chat it is. */
  channelId: string;
  relation: { isStreamer: boolean };
  /** Called when the server has frozen or thawed the chat. */
  onChange?: (isFrozen: boolean) => void;
}

/** Freezes the chat for its viewers, or thaws it. Managers may where the streamer lets them. The relay tells everybody. */
export function useChatFreezing({ channelId, relation: { isStreamer }, onChange }: Options) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const [isRefused, setIsRefused] = useState(false);

  const freeze = usePostChatIceMutation({
    onSuccess: (_, { isChatIce }) => onChange?.(isChatIce),
    onError(error) {
      if (isStreamer || !error.code) addToast({ message: toFailureText(error) });
      else setIsRefused(true);
    },
  });

  return {
    handleChatFreezing() {
      const { iceStatus, isPermitIceModeToManager } = useSdkStore.getState().channelOption;
      if (!isStreamer && !isPermitIceModeToManager) setIsRefused(true);
      else if (!freeze.isPending) freeze.mutate({ streamerChannelId: channelId, isChatIce: iceStatus === 0 });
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
