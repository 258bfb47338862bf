import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { network } from '@/platform/network';
import { useAnswersStore } from './useAnswersStore';

/** Whether the phone is offline. Once it is online again, failed requests about the channel are repeated. */
export function useIsOffline(channelId: string) {
  const client = useQueryClient();
  const [isOffline, setIsOffline] = useState(false);
  const reconnections = useAnswersStore((state) => state.reconnections);

  // A press on "Reconnecting" adds the listener anew. It then hears the state at once, even if the phone reports late.
  useEffect(
    () =>
      network.addListener(({ isConnected }) => {
        // Failed requests are repeated before the state changes. Otherwise they would count as answered for a moment.
        if (isConnected) {
          void client.refetchQueries({
            predicate: ({ queryKey, state }) => queryKey[1] === channelId && state.status === 'error',
          });
        }
        setIsOffline(isConnected === false);
      }),
    [client, channelId, reconnections],
  );

  return isOffline;
}
