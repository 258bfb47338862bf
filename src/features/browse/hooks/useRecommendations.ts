import { useEffect } from 'react';
import type { CurationSection, TopThumbnailItem } from '@/api/records/browse';
import { useUserStore } from '@/stores/useUserStore';
import { useGetCurationQuery, useGetTopThumbnailQuery } from '../queries';

const noCards: TopThumbnailItem[] = [];
const noSections: CurationSection[] = [];

/** What the home page shows. The server chooses for each member, and is asked again after a sign-in and a sign-out. */
export function useRecommendations() {
  const { data: carousel, refetch: refetchCarousel } = useGetTopThumbnailQuery();
  const { data: curation, refetch: refetchCuration } = useGetCurationQuery({ limit: 10, page: 1 });

  useEffect(
    () =>
      useUserStore.subscribe(({ userInfo }, { userInfo: before }) => {
        // The stored member is read at the start, when the server has been told of them already.
        if (!useUserStore.persist.hasHydrated() || userInfo?.userNumber === before?.userNumber) return;
        void refetchCarousel();
        void refetchCuration();
      }),
    [refetchCarousel, refetchCuration],
  );

  return {
    topThumbnailList: carousel?.topThumbnailList ?? noCards,
    curationList: curation?.curationList ?? noSections,
  };
}
