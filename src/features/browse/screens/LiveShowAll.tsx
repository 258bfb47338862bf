import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import type { FoundContentProps } from '../components/search/FoundContent';
import { FoundContent } from '../components/search/FoundContent';
import { toStreamCard } from '../hooks/foundCards';
import { useOpeningKey } from '../hooks/useOpeningKey';
import { useSearchFilters } from '../hooks/useSearchFilters';
import { useSearchStreamQuery } from '../hooks/searchQueries';

function FoundStreams({ inputValue, isSearchTag }: FoundContentProps) {
  const { t } = useTranslation();
  const filters = useSearchFilters('search-stream', inputValue, isSearchTag);
  const query = useSearchStreamQuery(filters.params);
  const pages = query.data?.pages;
  return (
    <FoundContent
      {...filters}
      query={query}
      thumbCardList={useMemo(() => pages?.flatMap(({ data }) => data.map(toStreamCard)) ?? [], [pages])}
      keyUniquePreview="LIST_LIVE_ALL"
      title={t('home.liveFullResult')}
      emptyText={t('home.noResultLiveStreamContent')}
    />
  );
}

/** All streams that a word or a tag finds. */
export function LiveShowAll() {
  const { params } = useStackNavigation<'live-show-all'>().route;
  return <FoundStreams key={useOpeningKey(params)} {...params} />;
}
