import { useTranslation } from 'react-i18next';
import { logFailure } from '@/api/queries/tellLoss';
import { useToast } from '@/design/toast/useToast';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';
import { endSession } from '@/stores/session';
import { useSignOutMutation } from './useSignOutMutation';

/**
 * `logout` asks the server first, whose refusal changes nothing. `onLogout` and `handleInitialUserInfo` only end the
 * session on this device, for when the server has ended it already.
 */
export function useLogout() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { navigate } = useNavigationEvent();
  const { mutate } = useSignOutMutation({
    async onSuccess() {
      navigate({ action: 'navigate', navigateName: DirectRoutes.HOME });
      await endSession();
      addToast({ message: t('common.logoutMessage') });
    },
    onError: logFailure('logout error'),
  });

  return {
    logout: () => mutate(),
    onLogout: endSession,
    handleInitialUserInfo: endSession,
  };
}
