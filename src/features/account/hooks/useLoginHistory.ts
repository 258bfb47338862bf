import { useQueryClient } from '@tanstack/react-query';
import { useGetLoginHistory, usePostLogoutDevice } from './memberQueries';

/** The devices on which the account is or was signed in, and the way to sign one out from here. */
export function useLoginHistory() {
  const client = useQueryClient();
  const { data, isLoading } = useGetLoginHistory();
  const { mutate } = usePostLogoutDevice({
    onSuccess() {
      void client.invalidateQueries({ queryKey: ['login-history'] });
      void client.invalidateQueries({ queryKey: ['member'] });
    },
    onError: (error) => console.error('logoutDevice error', String(error)),
  });
  return { loginHistories: data?.clientEnvInfo, isLoading, onLogoutDevice: (idx: number) => mutate(idx) };
}
