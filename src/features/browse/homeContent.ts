import { queryOptions } from '@tanstack/react-query';
import type { QueryClient } from '@tanstack/react-query';
import { MainApi } from '@/api/endpoints/MainApi';
import type { Paging } from '@/api/endpoints/Paging';

/** How long an answer may be ahead of the screen that shows it, in milliseconds. */
const AHEAD = 10_000;

export const topThumbnail = queryOptions({
  queryKey: ['main-top-thumbnail'],
  queryFn: MainApi.getTopThumbnail,
  staleTime: AHEAD,
});

export const curation = (params: Paging) =>
  queryOptions({
    queryKey: ['main-curation', params],
    queryFn: () => MainApi.getCuration(params),
    staleTime: AHEAD,
  });

export const firstSections: Paging = { limit: 10, page: 1 };

/** Asks for what Home shows while its screen is still being built. */
export function askForHome(client: QueryClient) {
  void client.prefetchQuery({ ...topThumbnail, gcTime: AHEAD });
  void client.prefetchQuery({ ...curation(firstSections), gcTime: AHEAD });
}
