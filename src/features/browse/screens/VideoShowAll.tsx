import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import type { FoundContentProps } from '../components/search/FoundContent';
import { FoundContent } from '../components/search/FoundContent';
import { toVideoCard } from '../hooks/foundCards';
import { useOpeningKey } from '../hooks/useOpeningKey';
import { useSearchFilters } from '../hooks/useSearchFilters';
import { useSearchVideoQuery } from '../hooks/searchQueries';

function FoundVideos({ inputValue, isSearchTag }: FoundContentProps) {
  const { t } = useTranslation();
  const filters = useSearchFilters('search-video', inputValue, isSearchTag);
  const query = useSearchVideoQuery(filters.params);
  const pages = query.data?.pages;
  return (
    <FoundContent
      {...filters}
      query={query}
      thumbCardList={useMemo(() => pages?.flatMap(({ data }) => data.map(toVideoCard)) ?? [], [pages])}
      keyUniquePreview="LIST_VIDEO_ALL"
      title={t('home.videoFullResult')}
      emptyText={t('home.noResultVideoContent')}
    />
  );
}

/** All videos that a word or a tag finds. */
export function VideoShowAll() {
  const { params } = useStackNavigation<'video-show-all'>().route;
  return <FoundVideos key={useOpeningKey(params)} {...params} />;
}
