import type { ChannelSuspension } from '@/api/records/account';
import type { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useGetBlockInfoQuery } from './authQueries';

/** The suspension of an account comes with the route; that of a channel is asked for. */
export function useAccountBlock() {
  const { params } = useStackNavigation<typeof DirectRoutes.ACCOUNT_BLOCK>().route;
  const isAccountBlocked = !('channelId' in params);
  const { data } = useGetBlockInfoQuery(isAccountBlocked ? undefined : params.channelId);
  const blockInfo: Partial<ChannelSuspension> = isAccountBlocked ? params : (data ?? {});
  return { isAccountBlocked, blockInfo };
}
