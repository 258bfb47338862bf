import { useLayoutEffect, useState } from 'react';
import { useGetVideoCategoryDetail } from '@/api/queries/categories';
import { useGetVodChannelInfoQuery } from '@/api/queries/channels';
import { useGetVodInfoDetailQuery, useGetVodPlaylistQuery } from '@/api/queries/videos';
import { useGetCategoryCode } from '@/hooks/categories/useGetCategoryCode';
import { useIsSignedIn, useUserStore } from '@/stores/useUserStore';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { getVodAdmission } from '../admission/getVodAdmission';
import { useIsNetworkLost } from '../admission/useIsNetworkLost';
import { useHasAgreedToVod } from '../admission/useVodAnswersStore';
import type { VodRefusal } from '../admission/vodRefusals';
import { toVodRefusal } from '../admission/vodRefusals';
import { getVodPlaylist } from '../hooks/getVodPlaylist';

/** What a member is to the service: most have the first role, and with the second one hidden videos can be watched. */
const ROLE_NORMAL = 1;
const ROLE_2 = 2;

const { setVodInfo, updateVodChannelInfo } = useVodInfoStore.getState();

/** All that the server tells of the open video. */
function useVodAnswers() {
  const vodNo = useVodInfoStore((state) => state.vodNo);
  const givenId = useVodInfoStore((state) => state.channelId);
  const detail = useGetVodInfoDetailQuery(vodNo);
  const channelId = givenId || (detail.data?.channelId ?? '');
  const channel = useGetVodChannelInfoQuery(channelId);
  const category = useGetVideoCategoryDetail({
    categoryIdx: detail.data?.categoryIdx,
    id: String(vodNo),
    staleTime: 0,
    enabled: detail.data !== undefined,
  });
  const playlist = useGetVodPlaylistQuery(
    getVodPlaylist(channelId, vodNo, detail.data?.playlistKey),
    !!channelId && !!vodNo,
  );

  return {
    channelId,
    detail: detail.data,
    channel: channel.data,
    isLoading: detail.isLoading || channel.isLoading || category.isLoading,
    refusals: [
      toVodRefusal('detail', detail.error?.code),
      toVodRefusal('category', category.error?.code),
      toVodRefusal('channel', channel.error?.code),
      toVodRefusal('playlist', playlist.error?.code),
    ].filter((refusal) => refusal !== undefined),
  };
}

/** A refusal holds as long as the video is open, whatever a later answer says. */
function useLasting(refusals: VodRefusal[]) {
  const [lasting, setLasting] = useState<VodRefusal[]>([]);
  const added = refusals.filter((refusal) => !lasting.includes(refusal));
  if (added.length > 0) setLasting([...new Set([...lasting, ...added])]);
  return (refusal: VodRefusal) => lasting.includes(refusal);
}

/**
 * Whether it is settled for whom the video is: by the first answers, or by the errors in their place. It stays settled
 * when the server is asked again, so that a playing video goes on. Without a network nothing is settled.
 */
function useIsAnswered(isLoading: boolean, isNetworkLost: boolean) {
  const [wasAnswered, setWasAnswered] = useState(false);
  const isAnswered = wasAnswered || !(isLoading || isNetworkLost);
  if (isAnswered && !wasAnswered) setWasAnswered(true);
  return isAnswered;
}

/** Tells the info store what the server knows of the open video, and whether the viewer may watch it. Draws nothing. */
export function VodRecord() {
  const { channelId, detail, channel, isLoading, refusals } = useVodAnswers();
  const { category } = useGetCategoryCode(detail?.categoryIdx);
  const ownChannelId = useUserStore((state) => state.channel?.channelId);
  const isGuest = !useIsSignedIn();
  const userRole = useUserStore((state) => state.userInfo?.userRole);
  const hasAgreed = useHasAgreedToVod();
  const isNetworkLost = useIsNetworkLost();
  const isAnswered = useIsAnswered(isLoading, isNetworkLost);
  const isRefused = useLasting(refusals);

  const isDeleteVideo = isRefused('isDeleteVideo');
  const isStop = isRefused('isStop');
  const isBlock = isRefused('isBlock') || channel?.myChannelRelatedInfo.isBlock === true;
  const isHidden = isRefused('isHidden') || detail?.isHidden === true;
  const { playerAlertType, playerExposureType, chatAndCommentExposureType } = getVodAdmission({
    isHidden,
    isHiddenByAdmin: detail?.flag === 'ADMIN_HIDDEN',
    isAdult: detail?.isAdult === true,
    isRegionRefused: isRefused('isRegionRefused'),
    isGuest,
    isOwner: !!ownChannelId && ownChannelId === channelId,
    isNormalUser: userRole === ROLE_NORMAL,
    isRole2User: userRole === ROLE_2,
    hasAgreed,
    isNetworkLost,
  });
  const isVodInfoLoading = isLoading && !isAnswered;
  // The video is neither seen nor heard until the server has told who may watch it.
  const playStart = isAnswered && !isDeleteVideo && !isBlock && !isStop && !isHidden && !playerAlertType;

  useLayoutEffect(() => {
    if (!detail) return;
    const { isHidden, ...told } = detail;
    const tags = told.languageTag && category?.categoryTagList;
    setVodInfo({
      ...told,
      categoryName: category?.name || told.categoryName,
      categoryTagList: tags ? [{ idx: -1, name: told.languageTag }, ...tags] : [],
    });
  }, [detail, category]);

  useLayoutEffect(() => {
    if (!channel) return;
    const { isFollow, isNotifyBan, isStreamer, isSubscriber } = channel.myChannelRelatedInfo;
    const { totalFollowerCount, channelProfileImg } = channel.streamerChannelInfo;
    updateVodChannelInfo({
      isFollow,
      isNotifyBan,
      isStreamer,
      isSubscriber,
      totalFollowerCount,
      channelProfileImg,
    });
  }, [channel]);

  useLayoutEffect(() => {
    setVodInfo({
      isDeleteVideo,
      isStop,
      isBlock,
      isHidden,
      playerAlertType,
      playerExposureType,
      chatAndCommentExposureType,
      playStart,
      isVodInfoLoading,
    });
  }, [
    isDeleteVideo,
    isStop,
    isBlock,
    isHidden,
    playerAlertType,
    playerExposureType,
    chatAndCommentExposureType,
    playStart,
    isVodInfoLoading,
  ]);

  return null;
}
