import { useGetChannelList } from '@/api/queries/ownChannels';
import { useIsSignedIn } from '@/stores/useUserStore';

/** The member's channels that are in use; none for guests. */
export function useOwnChannelIds(): string[] {
  const isSignedIn = useIsSignedIn();
  const { data } = useGetChannelList(isSignedIn);
  if (!isSignedIn || !data?.channel) return [];
  return data.channel
    .filter(({ channelStatus }) => channelStatus !== 'CHANNEL_STATUS_INACTIVE')
    .map(({ channelId }) => channelId);
}
