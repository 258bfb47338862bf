import type { QueryClient } from '@tanstack/react-query';
import { channelCopies } from '@/api/queries/channels';
import { liveView } from '@/features/player/floatingViews';
import { resumeView } from '@/features/player/resumeView';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';

/** Brings the live view back after a sign-in, and fetches what the member likes, follows and may do there. */
export function resumeLive(client: QueryClient) {
  const { channelId } = useLiveInfoStore.getState();
  resumeView(liveView, client, [
    [channelCopies.stream, channelId],
    ['stream-detail', channelId],
  ]);
}
