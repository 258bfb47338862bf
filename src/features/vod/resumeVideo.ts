import type { QueryClient } from '@tanstack/react-query';
import { channelCopies } from '@/api/queries/channels';
import { vodView } from '@/features/player/floatingViews';
import { resumeView } from '@/features/player/resumeView';
import { useVodInfoStore } from '@/stores/useVodInfoStore';

/** Brings the video view back after a sign-in, and fetches what the member likes, follows and may do there. */
export function resumeVideo(client: QueryClient) {
  const { channelId, vodNo } = useVodInfoStore.getState();
  resumeView(vodView, client, [
    [channelCopies.video, channelId],
    ['vod-detail', vodNo],
  ]);
}
