import type { QueryClient } from '@tanstack/react-query';
import { liveView } from '@/features/player/floatingViews';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { usePipStore } from '@/stores/usePipStore';

/** Brings an open stream back to full size after a sign-in, and asks what the member is to it. */
export function resumeLive(client: QueryClient) {
  if (!useLiveVisibleStore.getState().isLiveVisible) return;
  const { channelId } = useLiveInfoStore.getState();
  void client.invalidateQueries({ queryKey: ['stream-channel-info', channelId] });
  void client.invalidateQueries({ queryKey: ['stream-detail', channelId] });
  liveView.handleEntryPlayerScreen();
  usePipStore.getState().setIsCustomPip(true);
}
