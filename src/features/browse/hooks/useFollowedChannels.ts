import type { InfiniteData } from '@tanstack/react-query';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import type { FollowedChannel, FollowedChannelPage } from '@/api/records/browse';
import type { StreamerCardItem } from '@/components/streamers/StreamerCardList';
import { onChannelSwitch } from '@/stores/session';
import { createFollowedPages } from './createFollowedPages';
import { useGetFollowChannelListQuery } from './queries';

const queryKey = ['follow-channel-list'];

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
  const client = useQueryClient();
  const [{ getPage, toKept, onViewableItemsChanged, onRemoved }] = useState(createFollowedPages);

  // Shortens the list in the cache before the query is enabled, which then fetches every page that is there again.
  useLayoutEffect(() => {
    if (!enabled) return;
    client.setQueriesData<InfiniteData<FollowedChannelPage>>({ queryKey }, (data) => {
      const pages = toKept(data?.pages ?? []);
      return data && { pages, pageParams: data.pageParams.slice(0, pages.length) };
    });
  }, [enabled, client, toKept]);

  // Each of the member's channels follows channels of its own, so none of these pages may stay after a switch.
  useEffect(() => onChannelSwitch(() => void client.resetQueries({ queryKey })), [client]);

  const query = useGetFollowChannelListQuery({ enabled, getPage });
  const { data } = query;
  const streamerList = useMemo(
    () => data?.pages.flatMap(({ getFollowChannelList }) => getFollowChannelList.map(toRow)),
    [data],
  );
  return { query, streamerList, onViewableItemsChanged, onRemoved };
}
