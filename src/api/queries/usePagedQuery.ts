import { keepPreviousData, useInfiniteQuery } from '@tanstack/react-query';
import type { QueryKey } from '@tanstack/react-query';

interface PagedQuery<Page> {
  queryKey: QueryKey;
  getPage: (page: number) => Promise<Page>;
  /** The number of the page after this one, if there is one. */
  getNextPage: (page: Page) => number | undefined;
  enabled?: boolean;
  /** Under another key, what was there stays until its first page has come. */
  keepsPages?: boolean;
}

/** A list that grows page by page, from page 1 on. */
export const usePagedQuery = <Page>({ queryKey, getPage, getNextPage, enabled, keepsPages }: PagedQuery<Page>) =>
  useInfiniteQuery({
    queryKey,
    enabled,
    placeholderData: keepsPages ? keepPreviousData : undefined,
    queryFn: ({ pageParam }) => getPage(pageParam),
    initialPageParam: 1,
    getNextPageParam: (page) => getNextPage(page),
  });

/** For lists that say themselves whether there is more. */
export const nextWhileNext = ({ isNext, currentPage }: { isNext: boolean; currentPage: number }) =>
  isNext ? currentPage + 1 : undefined;

/** For lists that tell how many entries there are in all. */
export const nextWhileCounted = (page: { totalCnt: number; currentPage: number; limit: number }) =>
  page.currentPage < Math.ceil(page.totalCnt / page.limit) ? page.currentPage + 1 : undefined;
