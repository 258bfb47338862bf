import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useDeleteChannel } from '@/api/queries/ownChannels';
import { useToast } from '@/design/toast/useToast';
import { useAuthCheck } from '@/features/auth/useAuthCheck';
import { usePasswordCheck } from '@/features/auth/usePasswordCheck';
import { timeFormatCommon } from '@/hooks/timeFormat';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useGetMemberMeQuery } from './memberQueries';
import { updateCurrentChannel } from './updateCurrentChannel';
import { useProvider } from './useProvider';

/**
 * Deletes the current channel once the member has proven who they are. The server always deletes the one that is current
 * by then, so a second press must find the first one wholly done.
 */
export function useChannelDelete() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { navigation } = useStackNavigation();
  const { navigate } = useNavigationEvent();
  const client = useQueryClient();
  const { data } = useGetMemberMeQuery();
  const provider = useProvider();
  const oneAtATime = useOneAtATime();

  const { mutateAsync, isPending: isDeleting } = useDeleteChannel({
    async onSuccess(result) {
      await updateCurrentChannel(client, result);
      void client.invalidateQueries({ queryKey: ['channel-list'] });
      addToast({ message: t('accountmanagement.toastDeleteChannelText') });
      if (navigation.isFocused()) navigate({ action: 'navigate', navigateName: DirectRoutes.HOME });
    },
  });

  const deleteChannel = () => oneAtATime(() => mutateAsync());

  const passwordCheck = usePasswordCheck(deleteChannel);
  const { onAccountAuthCheck, isPending: isSigningIn } = useAuthCheck(deleteChannel);

  return {
    provider,
    passwordCheck,
    isPending: passwordCheck.isPending || isSigningIn || isDeleting,
    signUpDate: data ? timeFormatCommon(data.user.signUpDate) : '',
    /** For a member who signs in with a provider. To be called in the press itself, as `askProvider` says. */
    onDeleteChannel: () => provider && onAccountAuthCheck(provider.platform),
  };
}
