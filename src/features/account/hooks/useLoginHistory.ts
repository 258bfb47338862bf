import { useQueryClient } from '@tanstack/react-query';
import { useGetLoginHistory, usePostLogoutDevice } from './memberQueries';

/** The devices on which the account is or was signed in, and the way to sign one out from here. */
export function useLoginHistory() {
  const client = useQueryClient();
  const query = useGetLoginHistory();
  const { mutate } = usePostLogoutDevice({
    /** The button is there until the list has come anew. */
    async onSuccess() {
      void client.invalidateQueries({ queryKey: ['member'] });
      await client.invalidateQueries({ queryKey: ['login-history'] });
    },
    onError: (error) => console.error('logoutDevice error', String(error)),
  });
  return { query, loginHistories: query.data?.clientEnvInfo, onLogoutDevice: (idx: number) => mutate(idx) };
}
