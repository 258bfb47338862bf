import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { usePostChannel } from '@/api/queries/ownChannels';
import type { HelperTextItem } from '@/components/fields/HelperTextList';
import { useToast } from '@/design/toast/useToast';
import { useChannelForm } from '@/features/auth/useChannelForm';
import { useCheckNetwork } from '@/hooks/useCheckNetwork';
import { useKeyboard } from '@/hooks/useKeyboard';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { keyboard } from '@/platform/keyboard';
import { updateCurrentChannel } from './updateCurrentChannel';

/** Opens a further channel of the member, through which they act from then on. */
export function useChannelCreate() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { navigation } = useStackNavigation();
  const { navigate } = useNavigationEvent();
  const client = useQueryClient();
  const { isKeyboardVisible } = useKeyboard();
  const { onDisconnectedNetwork } = useCheckNetwork();
  const { warn, refuseChannel, canMakeChannel, ...channel } = useChannelForm();
  const oneAtATime = useOneAtATime();

  const { mutateAsync: create, isPending } = usePostChannel({
    async onSuccess(result) {
      keyboard.dismiss();
      await updateCurrentChannel(client, result);
      addToast({ message: t('accountmanagement.toastChangeChannelText', { nickname: result.channel.nickname }) });
      if (navigation.isFocused()) navigate({ action: 'navigate', navigateName: DirectRoutes.HOME });
    },
  });

  const save = async () => {
    if (onDisconnectedNetwork(warn) || !(await canMakeChannel())) return;
    await create(channel.names).catch(refuseChannel);
  };

  /** The first line is a hint, which shows while somebody is typing, or an error, which always shows. */
  const toShownLines = (lines: HelperTextItem[], isCorrect: boolean) =>
    lines[0]?.status === 'error' || (isKeyboardVisible && !isCorrect) ? lines : lines.slice(1);

  return {
    ...channel,
    channelHelperList: toShownLines(channel.channelHelperList, channel.isCorrectChannelId),
    nicknameHelperList: toShownLines(channel.nicknameHelperList, channel.isCorrectNickname),
    isPending: isPending || channel.isChannelIdCheckPending || channel.isNicknamePending,
    onSave: () => oneAtATime(save),
  };
}
