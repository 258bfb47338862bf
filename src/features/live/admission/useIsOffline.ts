import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { network } from '@/platform/network';
import { useAnswersStore } from './useAnswersStore';

/** Whether the phone is offline. What the server could not tell of the channel meanwhile is asked again afterwards. */
export function useIsOffline(channelId: string) {
  const client = useQueryClient();
  const [isOffline, setIsOffline] = useState(false);
  const reconnections = useAnswersStore((state) => state.reconnections);

  // A new listener hears at once how things are: that helps on phones that are slow to notice.
  useEffect(
    () =>
      network.addListener(({ isConnected }) => {
        // Before the state changes: a question that is open again must not count as answered for a moment.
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
