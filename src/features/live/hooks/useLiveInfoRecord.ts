import { useEffect } from 'react';
import { useGetVideoCategoryDetail } from '@/api/queries/categories';
import { useGetStreamChannelInfoQuery } from '@/api/queries/channels';
import { useGetStreamInfoDetailQuery } from '@/api/queries/streams';
import type { ChannelInfo } from '@/api/records/channel';
import type { StreamDetail } from '@/api/records/stream';
import type { LiveInfo } from '@/stores/useLiveInfoStore';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveVisibleState, useLiveVisibleStore } from '@/stores/useLiveVisibleStore';

/** How the server says that this viewer may not watch this channel. */
const BLOCK_CODES = ['CHA30016', 'CHA30006', 'CHA30071', 'CHA30015'];

/** Picks single fields, so that the secret stream key, which the server sends to the channel's owner, stays out. */
const toStreamInfo = ({ channelId, data }: StreamDetail): Partial<LiveInfo> => ({
  channelId,
  broadId: data.broadId,
  categoryIdx: data.categoryIdx,
  idx: data.idx,
  isAdult: data.isAdult,
  languageCode: data.languageCode,
  languageTag: data.languageTag,
  regionCode: data.regionCode,
  thumbnailUrl: data.thumbnailUrl,
  title: data.title,
  isLike: data.isLike,
  likeCnt: data.likeCnt,
  streamStartDate: data.streamStartDate,
});

function toChannelInfo({ streamerChannelInfo, myChannelRelatedInfo }: ChannelInfo): Partial<LiveInfo> {
  const { channelId, nickname, channelProfileImg, totalFollowerCount, channelRole } = streamerChannelInfo;
  return {
    ...myChannelRelatedInfo,
    nickname,
    channelProfileImg,
    totalFollowerCount,
    streamerChannelInfo: { channelId, nickname, channelProfileImg, totalFollowerCount, channelRole },
  };
}

/**
 * Keeps the live info store as the server tells it while the live view is open. Runs once, for everybody. Every opening
 * starts with an empty store, so the answers go in again, even those that are known already.
 */
export function useLiveInfoRecord() {
  const isLiveVisible = useLiveVisibleState();
  const opening = useLiveVisibleStore((state) => state.opening);
  const shownId = useLiveInfoStore((state) => state.channelId);
  const channelId = isLiveVisible ? shownId : '';
  const { setLiveInfo, setLiveChannelInfo, updateLiveInfo } = useLiveInfoStore.getState();

  const stream = useGetStreamInfoDetailQuery(channelId);
  const channel = useGetStreamChannelInfoQuery(channelId);
  const category = useGetVideoCategoryDetail({ categoryIdx: stream.data?.data.categoryIdx, id: channelId, staleTime: 0 });
  const isLoading = stream.isLoading || channel.isLoading || category.isLoading;
  const isRefused = BLOCK_CODES.includes(channel.error?.code ?? '');

  useEffect(() => {
    if (stream.data) setLiveInfo(toStreamInfo(stream.data));
  }, [stream.data, opening, setLiveInfo]);

  useEffect(() => {
    if (channel.data) setLiveChannelInfo(toChannelInfo(channel.data));
  }, [channel.data, opening, setLiveChannelInfo]);

  useEffect(() => {
    if (isRefused) updateLiveInfo('isBlock', true);
  }, [isRefused, opening, updateLiveInfo]);

  useEffect(() => {
    if (channelId) updateLiveInfo('isLiveInfoLoading', isLoading);
  }, [channelId, isLoading, opening, updateLiveInfo]);
}
