import { focusManager, onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { signOutIfEnded } from '@/api/signOutIfEnded';
import { network } from '@/platform/network';
import { onSessionEnd } from '@/stores/session';

/** A phone tells the cache nothing of focus. A browser would, and its queries would ask again and wait. */
focusManager.setEventListener(() => undefined);
focusManager.setFocused(true);

onlineManager.setEventListener((setOnline) => network.addListener(({ isConnected }) => setOnline(isConnected !== false)));

/** Answers are kept as long as a view shows them. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError(error) {
      console.warn(String(error));
      void signOutIfEnded(error);
    },
  }),
  defaultOptions: {
    queries: {
      retry: 1,
      gcTime: 0,
      networkMode: 'always',
      /** What was lost on the way, whose failure has no code. The server would refuse the same thing again. */
      refetchOnReconnect: ({ state }) => state.status === 'error' && !state.error?.code,
    },
    mutations: { networkMode: 'always' },
  },
});

/** What is on screen was answered to the member: the marks of following and liking, the lists, the channels. */
onSessionEnd(() => void queryClient.invalidateQueries());
