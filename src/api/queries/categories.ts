import type { UseQueryOptions } from '@tanstack/react-query';
import { useQuery } from '@tanstack/react-query';
import type { CategoryListParams } from '../endpoints/Category';
import { Category } from '../endpoints/Category';
import type { Paging } from '../endpoints/Paging';
import type { CategoryListPage } from '../records/browse';
import type { CategoryDetail } from '../records/category';
import { retryLost } from './retryLost';
import type { OptimisticOptions } from './useOptimisticMutation';
import { useOptimisticMutation } from './useOptimisticMutation';
import { nextWhileNext, usePagedQuery } from './usePagedQuery';

interface ContentCategory {
  categoryIdx?: number;
  /** The id of the stream or video. Each of them has an entry of its own in the cache. */
  id: string;
  staleTime?: number;
  /** True by default once `categoryIdx` is known. */
  enabled?: boolean;
}

/** The category of a stream or video. The server refuses it to viewers in whose country it must not be shown. */
export const useGetVideoCategoryDetail = ({
  categoryIdx = 0,
  id,
  staleTime,
  enabled = categoryIdx > 0,
}: ContentCategory) =>
  useQuery({
    queryKey: ['category-detail', id],
    queryFn: () => Category.getCategoryDetail(categoryIdx),
    enabled,
    staleTime,
    retry: retryLost,
  });

/** The key of a category's own record ends in a number, those of streams and videos in a text. */
const toDetailKey = (idx: number) => ['category-detail', idx];

/** A category as its own screen shows it. */
export const useGetCategoryDetail = (idx: number, enabled: boolean) =>
  useQuery({ queryKey: toDetailKey(idx), queryFn: () => Category.getCategoryDetail(idx), enabled });

/** The search of a category picker. Only the searched word is part of the cache's key. */
export const useGetCategoryInfiniteQuery = ({ limit, sort, keyword }: CategoryListParams, enabled?: boolean) =>
  usePagedQuery({
    queryKey: ['category-infinite-list', keyword],
    getPage: (page) => Category.getAllCategory({ limit, page, sort, keyword }),
    getNextPage: nextWhileNext,
    records: 'categoryList',
    toKey: ({ idx }) => idx,
    enabled,
    // Without this the list would vanish with each typed letter.
    keepsPages: true,
  });

/** The first of the categories that the member follows. */
export const useGetFollowCategoryQuery = ({ limit, page, enabled }: Paging & { enabled?: boolean }) =>
  useQuery({
    queryKey: ['follow-category', { limit, page }],
    queryFn: () => Category.getFollowCategory({ limit, page }),
    enabled,
  });

/** All categories that the member follows, page by page. */
export const useGetFollowCategoryInfiniteQuery = ({ limit }: Pick<Paging, 'limit'>) =>
  usePagedQuery({
    queryKey: ['follow-category'],
    getPage: (page) => Category.getFollowCategory({ limit, page }),
    getNextPage: nextWhileNext,
    records: 'categoryList',
    toKey: ({ idx }) => idx,
  });

export const useGetCategoryTopRecommendQuery = (idx: number, enabled?: boolean) =>
  useQuery({
    queryKey: ['category-top-recommend', idx],
    queryFn: () => Category.getCategoryTopRecommend(idx),
    enabled,
  });

export const useGetAllCategoryQuery = (
  params: CategoryListParams,
  options?: Omit<UseQueryOptions<CategoryListPage>, 'queryKey' | 'queryFn'>,
) => useQuery({ queryKey: ['category-list'], queryFn: () => Category.getAllCategory(params), ...options });

interface DetailReply {
  categoryInfo: CategoryDetail;
}

const createFollow = (send: (idx: number) => Promise<unknown>, isCategoryFollow: boolean) =>
  function useCategoryFollowMutation(options?: OptimisticOptions<number>) {
    return useOptimisticMutation<DetailReply, number>(
      {
        queryKey: toDetailKey,
        send,
        change: ({ categoryInfo }) => ({ categoryInfo: { ...categoryInfo, isCategoryFollow } }),
        refresh: (client) => void client.invalidateQueries({ queryKey: ['category-detail'] }),
      },
      options,
    );
  };

export const usePostCategoryFollowMutation = createFollow(Category.postCategoryFollow, true);
export const useDeleteCategoryFollowMutation = createFollow(Category.deleteCategoryFollow, false);
