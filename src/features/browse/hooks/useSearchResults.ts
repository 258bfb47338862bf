import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import type { FirstAnswer } from '@/api/isLost';
import type { SearchResultPage } from '@/api/records/browse';
import { findCategories, toChannelRow, toStreamCard, toVideoCard } from './foundCards';
import {
  useSearchAllCategoryQuery,
  useSearchChannelQuery,
  useSearchStreamQuery,
  useSearchVideoQuery,
} from './searchQueries';
import { useOwnChannelIds } from './useOwnChannelIds';

interface Search {
  searchWord: string;
  /** The languages of the streams and videos; empty for all. */
  languageCodeList?: string;
}

interface Answer<Hit> extends FirstAnswer {
  data?: { pages: SearchResultPage<Hit>[] };
}

/** The first hits, and whether there are others. What hasn't come or has failed counts as no hit. */
const toSection = <Hit, Card>(query: Answer<Hit>, toCard: (hit: Hit, position: number) => Card) => ({
  cards: query.data?.pages[0]?.data.map(toCard) ?? [],
  hasMore: query.data?.pages[0]?.page.isNext ?? false,
  query,
});

const isEmpty = ({ data }: Answer<unknown>) => data?.pages[0]?.page.total === 0;

/** The first of all that a word finds. */
export function useSearchResults({ searchWord, languageCodeList }: Search) {
  const channels = useSearchChannelQuery({ searchWord, limit: 5, page: 1 });
  const streams = useSearchStreamQuery({ searchWord, limit: 7, languageCodeList });
  const videos = useSearchVideoQuery({ searchWord, limit: 7, languageCodeList });
  const allCategories = useSearchAllCategoryQuery();
  const ownChannelIds = useOwnChannelIds();

  // Channels may have been followed on another screen meanwhile.
  const isFocused = useIsFocused();
  const { refetch } = channels;
  useEffect(() => {
    if (isFocused) void refetch();
  }, [isFocused, refetch]);

  const { data: categoryPage } = allCategories;
  const categories = useMemo(
    () => findCategories(categoryPage?.categoryList ?? [], searchWord),
    [categoryPage, searchWord],
  );
  return {
    channels: toSection(channels, (hit) => toChannelRow(hit, ownChannelIds)),
    streams: toSection(streams, toStreamCard),
    videos: toSection(videos, toVideoCard),
    categories,
    isLoading: [channels, streams, videos, allCategories].some((query) => query.isLoading),
    isNothingFound: [channels, streams, videos].every(isEmpty) && categoryPage !== undefined && categories.length === 0,
  };
}
