import { useEffect } from 'react';
import { useChatVisit } from '@/features/chat/useChatVisit';
import { useUserStore } from '@/stores/useUserStore';
import { useBroadcastStore } from '../state/useBroadcastStore';

/** Keeps the streamer in the own chat for as long as the stream runs. */
export function useStudioChat() {
  const channelId = useUserStore(({ channel }) => channel?.channelId ?? '');
  const startBroadcast = useBroadcastStore((state) => state.startBroadcast);
  const { onChannelOut } = useChatVisit({ channelId, isReady: startBroadcast, keepsPlace: true });

  useEffect(() => {
    if (!startBroadcast) void onChannelOut();
  }, [startBroadcast, onChannelOut]);
}
