import { useQuery } from '@tanstack/react-query';
import type { ContentReport, StreamListParams } from '../endpoints/StreamApi';
import { StreamApi } from '../endpoints/StreamApi';
import type { StreamDetail } from '../records/stream';
import { createMutation } from './createMutation';
import type { OptimisticOptions } from './useOptimisticMutation';
import { useOptimisticMutation } from './useOptimisticMutation';
import { nextWhileNext, usePagedQuery } from './usePagedQuery';

/** How often the numbers of a running stream are asked for, in milliseconds. */
const LIVE_INTERVAL = 10_000;

/** The key names the filters, with the page at which the list starts. */
export function useGetStreamList({ limit, page, sort, languageCodeList, channelId, categoryIdx }: StreamListParams) {
  const list = { limit, page, sort, languageCodeList, channelId, categoryIdx };
  return usePagedQuery({
    queryKey: ['stream-list', list],
    getPage: (page) => StreamApi.getStreamList({ ...list, page }),
    getNextPage: nextWhileNext,
    records: 'streamList',
    toKey: ({ idx }) => idx,
  });
}

export const useGetStreamInfoDetailQuery = (channelId = '') =>
  useQuery({
    queryKey: ['stream-detail', channelId],
    queryFn: () => StreamApi.getDetailStream(channelId),
    enabled: !!channelId,
  });

/** The viewers and likes of a running stream. All views that show them share one poll. */
export const useGetStreamInfoLiveQuery = (channelId = '') =>
  useQuery({
    queryKey: ['stream-info-live', channelId],
    queryFn: () => StreamApi.getStreamInfoLive(channelId),
    enabled: !!channelId,
    refetchInterval: LIVE_INTERVAL,
  });

export const useGetStreamLanguageQuery = (enabled: boolean) =>
  useQuery({ queryKey: ['stream-language'], queryFn: () => StreamApi.getStreamLanguage(), enabled });

export const useGetStreamRegionQuery = (enabled: boolean) =>
  useQuery({ queryKey: ['stream-region'], queryFn: () => StreamApi.getStreamRegion(), enabled });

export const useGetStreamServiceTerms = (enabled: boolean) =>
  useQuery({ queryKey: ['steam-service-terms'], queryFn: () => StreamApi.getStreamServiceTerms(), enabled });

export const useGetStreamKey = () =>
  useQuery({ queryKey: ['stream-key'], queryFn: () => StreamApi.getStreamKey() });

/** Each change carries all of the information. One at a time, or the next would bring back what the last has replaced. */
export const useFetchStreamInfoMutation = createMutation(StreamApi.fetchStreamInfo, { mutationKey: ['stream-info'] });
export const usePostStreamServiceTerms = createMutation(StreamApi.postStreamServiceTerms);
export const usePostLiveReportMutation = createMutation(
  ({ streamIdx, params }: { streamIdx: number; params: ContentReport & { streamIdx: number } }) =>
    StreamApi.postStreamReport(streamIdx, params),
);

const createLike = (send: (streamIdx: number) => Promise<unknown>, isLike: boolean) =>
  function useLikeMutation(channelId: string, options?: OptimisticOptions<number>) {
    const queryKey = ['stream-detail', channelId];
    return useOptimisticMutation<StreamDetail, number>(
      {
        queryKey,
        send,
        change: (detail) => ({ ...detail, data: { ...detail.data, isLike } }),
        refresh: (client) => void client.invalidateQueries({ queryKey }),
      },
      options,
    );
  };

export const usePostLiveLikeMutation = createLike(StreamApi.postStreamLike, true);
export const useDeleteLiveLikeMutation = createLike(StreamApi.deleteStreamLike, false);
