import type { ContentSearchParams } from '@/api/endpoints/SearchApi';
import { useListFilters } from './useListFilters';

/** The filters of all streams or all videos that a word, or a tag, finds. */
export const useSearchFilters = (queryName: string, searchWord: string, isSearchTag = false) =>
  useListFilters<ContentSearchParams>({
    queryNames: [queryName],
    refreshesOthers: true,
    start: { searchWord, limit: 10, page: 1, sort: 'viewer', tagType: isSearchTag ? 'normal' : 'none' },
  });
