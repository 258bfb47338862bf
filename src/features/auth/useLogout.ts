import { useTranslation } from 'react-i18next';
import { useToast } from '@/design/toast/useToast';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';
import { endSession } from '@/stores/session';
import { useSignOutMutation } from './useSignOutMutation';

/**
 * `logout` signs the member out with the server's consent; a refusal changes nothing. The two others are for when the
 * server has ended the account or the visit already.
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
    onError: (error) => console.warn('logout error', String(error)),
  });

  return {
    logout: () => mutate(),
    onLogout: endSession,
    handleInitialUserInfo: endSession,
  };
}
