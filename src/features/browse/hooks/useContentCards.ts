import { useMemo } from 'react';
import type { StreamListParams } from '@/api/endpoints/StreamApi';
import type { VodListParams } from '@/api/endpoints/VodApi';
import { useGetStreamList } from '@/api/queries/streams';
import { useGetVodListQuery } from '@/api/queries/videos';

/** The running streams that fit `params`, as a `ContentList` takes them. */
export function useLiveCards(params: StreamListParams) {
  const query = useGetStreamList(params);
  const { data } = query;
  const thumbCardList = useMemo(
    () => data?.pages.flatMap(({ streamList = [] }) => streamList.map((card) => ({ ...card, type: 'live' as const }))),
    [data],
  );
  return { query, thumbCardList: thumbCardList ?? none };
}

/** The videos that fit `params`, as a `ContentList` takes them. */
export function useVodCards(params: VodListParams) {
  const query = useGetVodListQuery(params);
  const { data } = query;
  const thumbCardList = useMemo(() => data?.pages.flatMap(({ vodList = [] }) => vodList), [data]);
  return { query, thumbCardList: thumbCardList ?? none };
}

const none: never[] = [];
