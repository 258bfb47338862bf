import { useGetAllCategoryQuery } from '@/api/queries/categories';
import { usePagedQuery } from '@/api/queries/usePagedQuery';
import type { ContentSearchParams, SearchParams } from '@/api/endpoints/SearchApi';
import { SearchApi } from '@/api/endpoints/SearchApi';
import type { SearchResultPage } from '@/api/records/browse';

const getNextPage = ({ page: { isNext, pageNo } }: Pick<SearchResultPage<unknown>, 'page'>) =>
  isNext ? pageNo + 1 : undefined;

const createSearch = <Params extends SearchParams, Hit>(
  name: string,
  search: (params: Params) => Promise<SearchResultPage<Hit>>,
  toKey: (hit: Hit) => string | number,
  complete = (params: Params) => params,
) =>
  function useSearchQuery(params: Params) {
    const list = complete(params);
    return usePagedQuery({
      queryKey: [name, list],
      getPage: (page) => search({ ...list, page }),
      getNextPage,
      records: 'data',
      toKey,
    });
  };

/** A search is for a word in every language, the most watched results first, unless `params` say otherwise. */
const toContentSearch = ({
  searchWord,
  limit,
  page = 1,
  sort = 'viewer',
  languageCodeList = '',
  tagType = 'none',
}: ContentSearchParams): ContentSearchParams => ({ searchWord, limit, page, sort, languageCodeList, tagType });

export const useSearchChannelQuery = createSearch(
  'search-channel',
  SearchApi.searchChannel,
  ({ channel }) => channel.channelId,
);
export const useSearchCategoryQuery = createSearch(
  'search-category',
  SearchApi.searchCategory,
  ({ category }) => category.idx,
);
export const useSearchStreamQuery = createSearch(
  'search-stream',
  SearchApi.searchStream,
  ({ channel }) => channel.channelId,
  toContentSearch,
);
export const useSearchVideoQuery = createSearch(
  'search-video',
  SearchApi.searchVideo,
  ({ video }) => video.vodNo,
  toContentSearch,
);

/** All categories. Those that fit a word are picked on this device, by `findCategories`. */
export const useSearchAllCategoryQuery = () => useGetAllCategoryQuery({ limit: 100, page: 1 });
