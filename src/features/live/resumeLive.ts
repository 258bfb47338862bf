import type { QueryClient } from '@tanstack/react-query';
import { channelCopies } from '@/api/queries/channels';
import { liveView } from '@/features/player/floatingViews';
import { resumeView } from '@/features/player/resumeView';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';

/** After a sign-in the member has a relation to the stream and its channel. */
export function resumeLive(client: QueryClient) {
  const { channelId } = useLiveInfoStore.getState();
  resumeView(liveView, client, [
    [channelCopies.stream, channelId],
    ['stream-detail', channelId],
  ]);
}
