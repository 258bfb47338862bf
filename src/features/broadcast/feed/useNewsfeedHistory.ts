import { useEffect } from 'react';
import { useGetNewsfeed } from '@/api/queries/channels';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { toNewsfeedEntries } from './toNewsfeedEntries';

/** The news of the member's own channel: what the server has kept, then what the chat relay adds. */
export function useNewsfeedHistory() {
  const query = useGetNewsfeed();
  const newsfeed = useSdkStore((state) => state.newsfeed);
  const history = query.data?.newsFeed;

  useEffect(() => {
    if (history) useSdkStore.getState().setNewsfeed(toNewsfeedEntries(history));
  }, [history]);

  return { newsfeed, query };
}
