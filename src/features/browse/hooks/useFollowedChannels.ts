import { useMemo, useRef } from 'react';
import type { FollowedChannel } from '@/api/records/browse';
import type { StreamerCardItem } from '@/components/streamers/StreamerCardList';
import { useGetFollowChannelListQuery } from './queries';

/** While a channel streams, its row counts the viewers and leads to the stream's category. */
const toRow = (channel: FollowedChannel): StreamerCardItem => ({
  ...channel,
  type: channel.isStreaming ? 'strLive' : 'ch',
  isFollow: true,
  totalFollowerCount: channel.isStreaming ? channel.streamViewerCount : channel.totalFollowerCount,
  channelMessage: channel.isStreaming && channel.streamCategories?.[0],
});

/** The channels that the member follows, as a `StreamerCardList` takes them; undefined until they have come. */
export function useFollowedChannels(enabled: boolean) {
  const removed = useRef(0);
  const query = useGetFollowChannelListQuery({ enabled, countRemoved: () => removed.current });
  const { data } = query;
  const streamerList = useMemo(
    () => data?.pages.flatMap(({ getFollowChannelList }) => getFollowChannelList.map(toRow)),
    [data],
  );
  return { query, streamerList, onRemoved: () => (removed.current += 1) };
}
