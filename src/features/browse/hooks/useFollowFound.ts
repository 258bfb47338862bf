import { useTranslation } from 'react-i18next';
import type { GestureResponderEvent } from 'react-native';
import { useDeleteChannelFollowMutation, usePostChannelFollowMutation } from '@/api/queries/channels';
import { useToast } from '@/design/toast/useToast';
import { useCheckLogin } from '@/navigation/useCheckLogin';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useIsSignedIn } from '@/stores/useUserStore';

const warn = (error: unknown) => console.warn('follow', String(error));

/**
 * What the follow buttons of a `StreamerCardList` of found channels do. Guests sign in first, come back to the screen,
 * and follow the channel then.
 */
export function useFollowFound() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { route } = useStackNavigation();
  const isSignedIn = useIsSignedIn();
  const { onCheckLogin } = useCheckLogin();
  const { mutateAsync: follow } = usePostChannelFollowMutation();
  const { mutateAsync: unfollow } = useDeleteChannelFollowMutation();

  const change = async (channelId: string, isFollow: boolean, nickname: string) => {
    await (isFollow ? unfollow : follow)(channelId);
    const text = isFollow ? 'common.toastUnfollowingSuccess' : 'common.toastFollowingSuccess';
    addToast({ message: t(text, { nickname }) });
  };

  return {
    disableFollow: !isSignedIn,
    onFollow(_event: GestureResponderEvent, channelId: string, isFollow: boolean, nickname: string) {
      if (isSignedIn) return change(channelId, isFollow, nickname);
      onCheckLogin({ destRoute: route, onSuccessAuth: () => void change(channelId, false, nickname).catch(warn) });
      return undefined;
    },
  };
}
