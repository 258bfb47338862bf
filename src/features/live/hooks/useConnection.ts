import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';
import { network } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';

/** Whether the phone is offline. What the server could not tell of the channel meanwhile is asked again afterwards. */
export function useConnection(channelId: string) {
  const client = useQueryClient();
  const [isOffline, setIsOffline] = useState(false);

  const follow = useCallback(
    ({ isConnected }: NetworkState) => {
      // Before the state changes: a question that is open again must not count as answered for a moment.
      if (isConnected) {
        void client.refetchQueries({
          predicate: ({ queryKey, state }) => queryKey[1] === channelId && state.status === 'error',
        });
      }
      setIsOffline(isConnected === false);
    },
    [client, channelId],
  );

  useEffect(() => network.addListener(follow), [follow]);

  /** For phones that are slow to notice. */
  const checkConnection = async () => follow(await network.get());

  return { isOffline, checkConnection };
}
