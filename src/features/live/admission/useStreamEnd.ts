import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSdkStore } from '@/features/chat/useSdkStore';

type RelayState = ReturnType<typeof useSdkStore.getState>;

const isOver = ({ liveStatus, channelOption }: RelayState) => liveStatus === 'OFF' || channelOption.isLive === false;

/**
 * Whether the stream is known to have ended. That holds while the relay is away, which makes the store forget it. A
 * stream that has started again is another one, with a number and likes of its own: it is asked for anew.
 */
export function useStreamEnd(channelId: string) {
  const client = useQueryClient();
  const [hasEnded, setHasEnded] = useState(() => isOver(useSdkStore.getState()));
  const askAnew = useEffectEvent(() => void client.invalidateQueries({ queryKey: ['stream-detail', channelId] }));

  useEffect(() => {
    let wasAway = false;

    function follow(state: RelayState, before: RelayState) {
      const { isNexusConnected, channelOption, liveStatus } = state;
      if (!isNexusConnected) wasAway ||= before.isNexusConnected;
      // The relay begins with all options.
      if (!isNexusConnected || (wasAway && channelOption === before.channelOption)) return;

      const isBack = wasAway;
      wasAway = false;
      // Nobody repeats to those who were away that the stream has started.
      if (isBack && channelOption.isLive && liveStatus === 'OFF') return state.setLiveStatus('ON');
      if (liveStatus === 'ON' && before.liveStatus !== 'ON') askAnew();
      else if (isBack && channelOption.isLive) askAnew();
      setHasEnded(isOver(state));
    }

    return useSdkStore.subscribe(follow);
  }, []);

  return hasEnded;
}
