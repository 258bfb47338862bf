import { focusManager, MutationCache, onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { signOutIfEnded } from '@/api/signOutIfEnded';
import { network } from '@/platform/network';
import { useUserStore } from '@/stores/useUserStore';

/** A phone tells the cache nothing of focus. A browser would, and its queries would ask again and wait. */
focusManager.setEventListener(() => undefined);
focusManager.setFocused(true);

onlineManager.setEventListener((setOnline) => network.addListener(({ isConnected }) => setOnline(isConnected !== false)));

/** Answers are kept as long as a view shows them. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError(error, query) {
      console.warn(String(error));
      void signOutIfEnded(error);
      // What only a member may read doesn't outlast the session.
      const isRefusedGuest = error.statusCode === 401 && !useUserStore.getState().userInfo;
      if (isRefusedGuest) query.setState({ data: undefined });
    },
  }),
  mutationCache: new MutationCache({ onError: (error) => void signOutIfEnded(error) }),
  defaultOptions: {
    queries: {
      retry: 1,
      gcTime: 0,
      networkMode: 'always',
      /** What was lost on the way, whose failure has no code. The server would refuse the same thing again. */
      refetchOnReconnect: ({ state }) => state.status === 'error' && !state.error?.code,
    },
    mutations: { gcTime: 0, networkMode: 'always' },
  },
});
