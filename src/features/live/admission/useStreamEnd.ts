import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { followStream, isOver } from './followStream';

/** Whether the stream is known to have ended. When the channel streams again, the new stream is fetched. */
export function useStreamEnd(channelId: string) {
  const client = useQueryClient();
  const [hasEnded, setHasEnded] = useState(() => isOver(useSdkStore.getState()));
  const askAnew = useEffectEvent(() => void client.invalidateQueries({ queryKey: ['stream-detail', channelId] }));

  useEffect(() => {
    let stream = { hasEnded: isOver(useSdkStore.getState()), hasStarted: false, isAway: false };
    return useSdkStore.subscribe((relay, before) => {
      stream = followStream(stream, relay, before);
      setHasEnded(stream.hasEnded);
      if (!stream.hasStarted) return;
      askAnew();
      // The status is still "OFF" from the stream before. Unless it is reset, the next end would change nothing.
      if (relay.liveStatus === 'OFF') relay.setLiveStatus('DEFAULT');
    });
  }, []);

  return hasEnded;
}
