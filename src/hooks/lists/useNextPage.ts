import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useStableHandlers } from '../useStableHandlers';

export type PagedQuery = Pick<
  UseInfiniteQueryResult<Pick<InfiniteData<unknown>, 'pages'>>,
  'data' | 'hasNextPage' | 'isError' | 'fetchNextPage'
>;

const countPages = ({ data }: PagedQuery) => data?.pages.length ?? 0;

/**
 * What a list does near its end: it brings the next page, if there is one. Always the same function.
 *
 * While the pages that are there are asked for again, there is no request for another one, and one that is on its way is
 * given up for them. The next page comes after them.
 */
export function useNextPage(query?: PagedQuery) {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  async function bringNext(from: PagedQuery) {
    if (!from.hasNextPage || !isShown.current) return;
    const now = await from.fetchNextPage({ cancelRefetch: false });
    if (!now.isError && countPages(now) <= countPages(from)) await bringNext(now);
  }

  return useStableHandlers({ onEndReached: () => void (query && bringNext(query)) }).onEndReached;
}
