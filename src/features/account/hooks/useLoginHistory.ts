import { useQueryClient } from '@tanstack/react-query';
import { tellLoss } from '@/api/queries/tellLoss';
import { useGetLoginHistory, usePostLogoutDevice } from './memberQueries';

/** The devices on which the account is or was signed in, and the way to sign one out from here. */
export function useLoginHistory() {
  const client = useQueryClient();
  const query = useGetLoginHistory();
  const { mutate } = usePostLogoutDevice({
    /** Lasts until the list is new: the old one still shows the button, and a second press on it must be dropped. */
    async onSuccess() {
      void client.invalidateQueries({ queryKey: ['member'] });
      await client.invalidateQueries({ queryKey: ['login-history'] });
    },
    onError(error) {
      console.error('logoutDevice error', String(error));
      tellLoss(error);
    },
  });
  return { query, loginHistories: query.data?.clientEnvInfo, onLogoutDevice: (idx: number) => mutate(idx) };
}
