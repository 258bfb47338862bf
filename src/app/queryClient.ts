import type { Query } from '@tanstack/react-query';
import { focusManager, MutationCache, onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { readUntil } from '@/api/http/readUntil';
import { signOutIfEnded } from '@/api/signOutIfEnded';
import { network } from '@/platform/network';
import { useUserStore } from '@/stores/useUserStore';

/** Ignores the page's focus, as on a phone: a browser's queries would wait without it and be fetched again with it. */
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
      // Drops what only a member may read, once the session is over.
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
       * Runs around the function of each query. When the last view of a query has gone, its request is given up, and a
       * view that opens later sends a new one.
       */
      persister(ask, context, query) {
        sentAt.set(query, Date.now());
        return readUntil(context.signal, () => ask(context));
      },
      /** Only queries whose answer was lost, without a code, are fetched again: the server would repeat a refusal. */
      refetchOnReconnect: ({ state }) => state.status === 'error' && !state.error?.code,
    },
    mutations: { gcTime: 0, networkMode: 'always' },
  },
});

/**
 * Sends requests anew that have waited too long for their first answer. Called whenever another page or a player comes
 * into sight: a page that lies beneath it, or in another tab, still waits for its own requests, which nobody has given
 * up.
 */
export function askAnewForHanging() {
  const isHanging = (query: Query) =>
    query.state.data === undefined && Date.now() - (sentAt.get(query) ?? 0) > PATIENCE;
  const cache = queryClient.getQueryCache();
  for (const query of cache.findAll({ fetchStatus: 'fetching', predicate: isHanging })) {
    const firstSentAt = sentAt.get(query)!;
    // Whoever waits for the answer then waits for the new request's.
    void query.cancel({ silent: true });
    query.fetch().catch(() => undefined);
    // The page may only be left now, while the line still hangs. When it is opened again, this request is no younger.
    sentAt.set(query, firstSentAt);
  }
}
