import type { Query } from '@tanstack/react-query';
import { focusManager, MutationCache, onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { readUntil } from '@/api/http/readUntil';
import { signOutIfEnded } from '@/api/signOutIfEnded';
import { network } from '@/platform/network';
import { useUserStore } from '@/stores/useUserStore';

/** A phone tells the cache nothing of focus. A browser would, and its queries would ask again and wait. */
focusManager.setEventListener(() => undefined);
focusManager.setFocused(true);

onlineManager.setEventListener((setOnline) => network.addListener(({ isConnected }) => setOnline(isConnected !== false)));

/** A first answer that takes so many milliseconds may never come. */
const PATIENCE = 2000;

/** Since when each query waits for its answer. */
const sentAt = new WeakMap<Query, number>();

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
      /**
       * Stands around every query's function. A query whose signal was looked at ends when the last view has left it, and
       * a view that opens anew asks anew.
       */
      persister(ask, context, query) {
        sentAt.set(query, Date.now());
        return readUntil(context.signal, () => ask(context));
      },
      /** What was lost on the way, whose failure has no code. The server would refuse the same thing again. */
      refetchOnReconnect: ({ state }) => state.status === 'error' && !state.error?.code,
    },
    mutations: { gcTime: 0, networkMode: 'always' },
  },
});

/**
 * A page that lies beneath another one, or in another tab, isn't left: what hangs there is sent anew whenever another page
 * comes into sight.
 */
export function askAnewForHanging() {
  const isHanging = (query: Query) =>
    query.state.data === undefined && Date.now() - (sentAt.get(query) ?? 0) > PATIENCE;
  const cache = queryClient.getQueryCache();
  for (const query of cache.findAll({ type: 'active', fetchStatus: 'fetching', predicate: isHanging })) {
    const since = sentAt.get(query)!;
    void query.cancel({ revert: true });
    query.fetch().catch(() => undefined);
    // The page that is left now hangs on, and its return may come at once.
    sentAt.set(query, since);
  }
}
