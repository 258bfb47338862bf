import { useMemo, useRef } from 'react';
import type { ChannelVodParams } from '@/api/endpoints/VodApi';
import { isLost } from '@/api/isLost';
import { useGetChannelVodListQuery } from '@/api/queries/videos';
import type { ChannelVodItem } from '@/api/records/video';
import { useVodViewControls } from '@/features/vod/useVodViewControls';
import { useNextPage } from '@/hooks/lists/useNextPage';
import { useScreenFocus } from '@/hooks/useScreenFocus';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useUserStore } from '@/stores/useUserStore';
import { useVideoMenu } from './useVideoMenu';

const none: ChannelVodItem[] = [];

/** A channel's videos, page by page, and what a press on them does. */
export function useChannelVideo(params: ChannelVodParams, nickname?: string) {
  const { handleOpenVodView } = useVodViewControls();
  const { onMorePress, renderVideoMenu } = useVideoMenu(nickname);
  const query = useGetChannelVodListQuery(params);
  const { data, isLoading, refetch } = query;
  const isOwn = useUserStore(({ channel }) => channel?.channelId === params.channelId);
  const wasCovered = useRef(false);
  useScreenFocus({
    onBlur() {
      wasCovered.current = true;
    },
    // Owners may come back from a stream of their own, whose replay is not in the list yet.
    onFocus: () => isOwn && wasCovered.current && void refetch(),
  });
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
