import { useEffect, useEffectEvent, useState } from 'react';
import { network } from '@/platform/network';
import { useVodMediaStore } from '@/stores/useVodMediaStore';
import { useVodAnswersStore } from './useVodAnswersStore';

/**
 * Whether the network has gone since the viewer last reconnected. That it is back doesn't end this: a press on
 * "Reconnecting" does, with a new player.
 */
export function useIsNetworkLost() {
  const [isLost, setIsLost] = useState(false);
  const reconnections = useVodAnswersStore((state) => state.reconnections);

  useEffect(
    () =>
      network.addListener(({ isConnected }) => {
        if (isConnected === false) setIsLost(true);
      }),
    [],
  );

  const reconnect = useEffectEvent(async () => {
    if (!isLost || (await network.get()).isConnected === false) return;
    const { setIsInitVideoLoading, setReRenderVideoPlayerView } = useVodMediaStore.getState();
    setIsInitVideoLoading(true);
    setReRenderVideoPlayerView(true);
    setReRenderVideoPlayerView(false);
    setIsLost(false);
  });
  useEffect(() => void reconnect(), [reconnections]);

  return isLost;
}
