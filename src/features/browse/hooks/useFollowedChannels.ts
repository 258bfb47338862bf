import { useMemo, useRef } from 'react';
import { MainApi } from '@/api/endpoints/MainApi';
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
  /** How many channels the member has removed since the last page came. */
  const removed = useRef(0);

  const getPage = async (page: number) => {
    const count = removed.current;
    // All channels behind a removed one have moved up, some onto pages that have come. Each moves by a page at most.
    const answer = await MainApi.getFollowChannelList({ page: Math.max(1, page - count) });
    removed.current -= count;
    return answer;
  };

  const query = useGetFollowChannelListQuery({ enabled, getPage });
  const { data } = query;
  const streamerList = useMemo(
    () => data?.pages.flatMap(({ getFollowChannelList }) => getFollowChannelList.map(toRow)),
    [data],
  );
  return { query, streamerList, onRemoved: () => (removed.current += 1) };
}
