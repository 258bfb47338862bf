import type { QueryClient } from '@tanstack/react-query';
import { channelCopies } from '@/api/queries/channels';
import { vodView } from '@/features/player/floatingViews';
import { resumeView } from '@/features/player/resumeView';
import { useVodInfoStore } from '@/stores/useVodInfoStore';

/** After a sign-in the member has a relation to the video and its channel. */
export function resumeVideo(client: QueryClient) {
  const { channelId, vodNo } = useVodInfoStore.getState();
  resumeView(vodView, client, [
    [channelCopies.video, channelId],
    ['vod-detail', vodNo],
  ]);
}
