import { useMemo } from 'react';
import type { ChannelVodParams } from '@/api/endpoints/VodApi';
import { isLost } from '@/api/isLost';
import { useGetChannelVodListQuery } from '@/api/queries/videos';
import type { ChannelVodItem } from '@/api/records/video';
import { useVodViewControls } from '@/features/vod/useVodViewControls';
import { useNextPage } from '@/hooks/lists/useNextPage';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useVideoMenu } from './useVideoMenu';

const none: ChannelVodItem[] = [];

/** A channel's videos, page by page, and what a press on them does. */
export function useChannelVideo(params: ChannelVodParams, nickname?: string) {
  const { handleOpenVodView } = useVodViewControls();
  const { onMorePress, renderVideoMenu } = useVideoMenu(nickname);
  const query = useGetChannelVodListQuery(params);
  const { data, isLoading } = query;
  const videos = useMemo(() => data?.pages.flatMap(({ list }) => list) ?? none, [data]);
  const { open } = useStableHandlers({
    open: (channelId: string, vodNo: number) => handleOpenVodView(vodNo, channelId),
  });

  return {
    videos,
    isLoading,
    isLost: isLost(query),
    onEndReached: useNextPage(query),
    presses: { onPress: open, onTitlePress: open, onMorePress },
    renderVideoMenu,
  };
}
