import { useQueryClient } from '@tanstack/react-query';
import { logFailure } from '@/api/queries/tellLoss';
import { useGetLoginHistory, usePostLogoutDevice } from './memberQueries';

/** The devices on which the account is or was signed in, and the way to sign one out from here. */
export function useLoginHistory() {
  const client = useQueryClient();
  const query = useGetLoginHistory();
  const { mutate } = usePostLogoutDevice({
    /** Waits for the new list: the old one still shows the button, and a second press on it must be dropped. */
    async onSuccess() {
      void client.invalidateQueries({ queryKey: ['member'] });
      await client.invalidateQueries({ queryKey: ['login-history'] });
    },
    onError: logFailure('logoutDevice error'),
  });
  return { query, loginHistories: query.data?.clientEnvInfo, onLogoutDevice: (idx: number) => mutate(idx) };
}
