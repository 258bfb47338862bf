import { useEffect } from 'react';
import type { CurationSection, TopThumbnailItem } from '@/api/records/browse';
import { useUserStore } from '@/stores/useUserStore';
import { firstSections } from '../homeRequests';
import { useGetCurationQuery, useGetTopThumbnailQuery } from './queries';

const noCards: TopThumbnailItem[] = [];
const noSections: CurationSection[] = [];

/** What the Home tab recommends. The server chooses for each member, and is asked again after a sign-in or sign-out. */
export function useRecommendations() {
  const carousel = useGetTopThumbnailQuery();
  const curation = useGetCurationQuery(firstSections);
  const { refetch: refetchCarousel } = carousel;
  const { refetch: refetchCuration } = curation;

  useEffect(
    () =>
      useUserStore.subscribe(({ userInfo }, { userInfo: before }) => {
        // Reading the stored member at the start is no sign-in: the first requests have told the server of them.
        if (!useUserStore.persist.hasHydrated() || userInfo?.userNumber === before?.userNumber) return;
        void refetchCarousel();
        void refetchCuration();
      }),
    [refetchCarousel, refetchCuration],
  );

  return {
    topThumbnailList: carousel.data?.topThumbnailList ?? noCards,
    curationList: curation.data?.curationList ?? noSections,
    queries: [carousel, curation],
  };
}
