import { useQuery } from '@tanstack/react-query';
import type { CategoryListParams } from '@/api/endpoints/Category';
import { MainApi } from '@/api/endpoints/MainApi';
import type { Paging } from '@/api/endpoints/Paging';
import { nextWhileNext, usePagedQuery } from '@/api/queries/usePagedQuery';
import { getCuration, getTopThumbnail } from '../homeRequests';

/** The entries of Home's carousel. */
export const useGetTopThumbnailQuery = () =>
  useQuery({ queryKey: ['main-top-thumbnail'], queryFn: () => getTopThumbnail() });

/** The sections below Home's carousel, in the order in which they are shown. */
export const useGetCurationQuery = (params: Paging) =>
  useQuery({ queryKey: ['main-curation', params], queryFn: () => getCuration(params) });

/** The Category tab's list; a picker has one of its own beside the other queries for categories. */
export function useGetCategoryInfiniteQuery({ limit, page, sort, keyword }: CategoryListParams) {
  const list = { limit, page, sort, keyword };
  return usePagedQuery({
    queryKey: ['main-category', list],
    getPage: (page) => MainApi.getCategory({ ...list, page }),
    getNextPage: nextWhileNext,
    records: 'categoryList',
    toKey: ({ idx }) => idx,
  });
}

interface FollowedChannels extends Paging {
  enabled?: boolean;
  /** How many channels the member has removed so far. Their rows stay. */
  countRemoved: () => number;
}

export const useGetFollowChannelListQuery = ({ limit, page, enabled, countRemoved }: FollowedChannels) =>
  usePagedQuery({
    queryKey: ['follow-channel-list', { limit, page }],
    async getPage(page) {
      const removed = countRemoved();
      return { ...(await MainApi.getFollowChannelList({ limit, page })), removed };
    },
    // All channels behind a removed one move up, some onto pages that have come: by one page at most for each removal.
    getNextPage: ({ isNext, currentPage, removed }) =>
      isNext ? Math.max(1, currentPage + 1 + removed - countRemoved()) : undefined,
    records: 'getFollowChannelList',
    toKey: ({ channelId }) => channelId,
    enabled,
  });
