import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useIsThere } from '../useIsThere';
import { useStableHandlers } from '../useStableHandlers';

export type PagedQuery = Pick<
  UseInfiniteQueryResult<Pick<InfiniteData<unknown>, 'pages'>>,
  'data' | 'hasNextPage' | 'isError' | 'fetchNextPage'
>;

const countPages = ({ data }: PagedQuery) => data?.pages.length ?? 0;

/**
 * What a list does near its end: it fetches the next page, if there is one. Returns the same function at each drawing.
 *
 * While the query fetches the known pages again, it can't fetch another one, and gives up one that is on its way. The next
 * page is then fetched afterwards. So is one that got lost, once the query has its answers again: a list asks only once at
 * the same end.
 */
export function useNextPage(query?: PagedQuery) {
  const isThere = useIsThere();
  const isLost = useRef(false);

  async function bringNext(from: PagedQuery) {
    if (!from.hasNextPage || !isThere()) return;
    const now = await from.fetchNextPage({ cancelRefetch: false });
    isLost.current = now.isError;
    if (!now.isError && countPages(now) <= countPages(from)) await bringNext(now);
  }

  const handlers = useStableHandlers({ onEndReached: () => void (query && bringNext(query)) });

  const isError = query?.isError;
  useEffect(() => {
    if (!isError && isLost.current) handlers.onEndReached();
  }, [isError, handlers]);

  return handlers.onEndReached;
}
