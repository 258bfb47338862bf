import { useQuery } from '@tanstack/react-query';
import type { ChannelVodParams, CollectedChatParams, VodListParams } from '../endpoints/VodApi';
import { VodApi } from '../endpoints/VodApi';
import type { ContentReport } from '../endpoints/StreamApi';
import { askAsAnybody } from '../http/askAsAnybody';
import type { VodDetail } from '../records/video';
import { createMutation } from './createMutation';
import { retryLost } from './retryLost';
import type { OptimisticOptions } from './useOptimisticMutation';
import { useOptimisticMutation } from './useOptimisticMutation';
import { nextWhileNext, usePagedQuery } from './usePagedQuery';

/** For lists that tell how many pages there are. */
const nextWhileInTotal = ({ currentPage, totalPage }: { currentPage: number; totalPage: number }) =>
  currentPage < totalPage ? currentPage + 1 : undefined;

/** The list ends with page `lastPage`, if it is given, even where the server has more. */
export const useGetVodListQuery = (params: VodListParams, enabled?: boolean, lastPage?: number) =>
  usePagedQuery({
    queryKey: ['vod-list', params],
    getPage: (page) => VodApi.getVod({ ...params, page }),
    getNextPage: (page) => (page.currentPage === lastPage ? undefined : nextWhileNext(page)),
    records: 'vodList',
    toKey: ({ idx }) => idx,
    enabled,
  });

export const useGetVodInfoDetailQuery = (vodNo?: number) =>
  useQuery({
    queryKey: ['vod-detail', vodNo],
    queryFn: () => VodApi.getDetailVod(vodNo!),
    enabled: !!vodNo,
    retry: retryLost,
  });

/** Whether the media server hands the video out, asked as the player asks. Only a refusal counts. */
export const useGetVodPlaylistQuery = (address: string, enabled: boolean) =>
  useQuery({ queryKey: ['vod-playlist', address], queryFn: () => askAsAnybody(address), enabled, retry: false });

export const useGetChannelVodListQuery = (params: ChannelVodParams) =>
  usePagedQuery({
    queryKey: ['channel-vod-list', params],
    getPage: (page) => VodApi.getChannelVod({ ...params, page }),
    getNextPage: nextWhileInTotal,
    records: 'list',
    toKey: ({ vodNo }) => vodNo,
  });

export const useGetVodCollectChatListQuery = (params: CollectedChatParams, enabled: boolean) =>
  usePagedQuery({
    queryKey: ['vod-collect-chat-list', params.channelId, params.broadStartDate],
    getPage: (page) => VodApi.getCollectChat({ ...params, page }),
    getNextPage: nextWhileInTotal,
    records: 'list',
    toKey: ({ id }) => id,
    enabled,
  });

interface ChatWindow {
  vodNo: number;
  channelId: string;
  chatOffsetTime: number;
}

/** A part of a replay's chat. It is never fetched again, since nothing is said there after the broadcast. */
export const useGetVideoChat = ({ vodNo, channelId, chatOffsetTime }: ChatWindow) =>
  useQuery({
    queryKey: ['vodChat', vodNo, channelId, chatOffsetTime],
    queryFn: () => VodApi.getVideoChat({ vodNo, channelId, chatOffsetTime }),
    staleTime: Infinity,
  });

const createLike = (send: (vodNo: number) => Promise<unknown>, isLike: boolean) =>
  function useLikeMutation(vodNo: number, options?: OptimisticOptions<number>) {
    const queryKey = ['vod-detail', vodNo];
    return useOptimisticMutation<VodDetail, number>(
      {
        queryKey,
        send,
        change: (detail) => ({ ...detail, isLike, likeCnt: detail.likeCnt + (isLike ? 1 : -1) }),
        refresh: (client) => void client.invalidateQueries({ queryKey }),
      },
      options,
    );
  };

export const usePostVodLikeMutation = createLike(VodApi.postVodLike, true);
export const useDeleteVodLikeMutation = createLike(VodApi.deleteVodLike, false);

export const usePostVodReportMutation = createMutation(
  ({ vodNo, params }: { vodNo: number; params: ContentReport & { vodNo: number } }) =>
    VodApi.postVodReport(vodNo, params),
);
export const usePostVodReadMutation = createMutation(({ vodNo }: { vodNo: number }) => VodApi.postVodRead(vodNo));
