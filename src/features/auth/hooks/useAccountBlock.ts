import type { ChannelSuspension } from '@/api/records/account';
import type { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useGetBlockInfoQuery } from '../authQueries';

/** The suspension of an account comes with the route; that of a channel is asked for. */
export function useAccountBlock() {
  const { route } = useStackNavigation<typeof DirectRoutes.ACCOUNT_BLOCK>();
  const channelId = 'channelId' in route.params ? route.params.channelId : undefined;
  const { data } = useGetBlockInfoQuery(channelId);
  const blockInfo: Partial<ChannelSuspension> = { ...('channelId' in route.params ? {} : route.params), ...data };
  return { isAccountBlocked: channelId === undefined, blockInfo };
}
