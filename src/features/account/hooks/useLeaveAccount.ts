import { useLogout } from '@/features/auth/useLogout';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';
import { useDeleteMeMutation } from './memberQueries';

/** Deletes the account, for the reason with this code, and makes the member a guest. */
export function useLeaveAccount(code: number) {
  const { navigate } = useNavigationEvent();
  const { onLogout } = useLogout();
  const oneAtATime = useOneAtATime();
  const { mutateAsync: deleteMe, isPending } = useDeleteMeMutation({
    async onSuccess() {
      await onLogout();
      // Only Home stands beneath the farewell: the pages of the account have nobody to show.
      navigate({ action: 'navigate', navigateName: DirectRoutes.HOME });
      navigate({ action: 'navigate', navigateName: DirectRoutes.ACCOUNT_LEAVE_COMPLETE });
    },
  });

  const leave = () =>
    oneAtATime(() => deleteMe({ isTermsTerminationAccepted: true, unRegisterReason: { code } }));

  return { leave, isPending };
}
