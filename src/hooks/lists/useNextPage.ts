import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useStableHandlers } from '../useStableHandlers';

export type PagedQuery = Pick<UseInfiniteQueryResult, 'hasNextPage' | 'isFetchingNextPage' | 'fetchNextPage'>;

/** The `onEndReached` of a list: fetches the next page, if there is one. The function stays the same at each render. */
export const useNextPage = (query?: PagedQuery) =>
  useStableHandlers({
    onEndReached() {
      if (query?.hasNextPage && !query.isFetchingNextPage) void query.fetchNextPage();
    },
  }).onEndReached;
