import type { QueryClient } from '@tanstack/react-query';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';
import { vodView } from './floatingViews';

/** Brings an open video back to full size after a sign-in, and asks what the member is to it. */
export function resumeVideo(client: QueryClient) {
  if (!useVodVisibleStore.getState().isVodVisible) return;
  const { channelId, vodNo } = useVodInfoStore.getState();
  void client.invalidateQueries({ queryKey: ['vod-channel-info', channelId] });
  void client.invalidateQueries({ queryKey: ['vod-detail', vodNo] });
  vodView.handleEntryPlayerScreen();
}
