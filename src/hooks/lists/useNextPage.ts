import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useStableHandlers } from '../useStableHandlers';

export type PagedQuery = Pick<UseInfiniteQueryResult, 'hasNextPage' | 'isFetchingNextPage' | 'fetchNextPage'>;

/** What a list does near its end: it brings the next page, if there is one. Always the same function. */
export const useNextPage = (query?: PagedQuery) =>
  useStableHandlers({
    onEndReached() {
      if (query?.hasNextPage && !query.isFetchingNextPage) void query.fetchNextPage();
    },
  }).onEndReached;
