import { useLayoutEffect, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useGetStreamInfoDetailQuery } from '@/api/queries/streams';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { getPlayerAlert } from '../state/playerAlert';
import { useConnection } from './useConnection';
import { useIsRegionRefused } from './useIsRegionRefused';
import { useStreamEnd } from './useStreamEnd';

/** Decides for the open live view whether its stream may play, and what stands in place of the picture. */
export function usePlayerAlert() {
  const { channelId, isBlock, isLiveInfoLoading } = useLiveInfoStore(
    useShallow(({ channelId, isBlock, isLiveInfoLoading }) => ({ channelId, isBlock, isLiveInfoLoading })),
  );
  const { channelOption, liveStatus } = useSdkStore(
    useShallow(({ channelOption, liveStatus }) => ({ channelOption, liveStatus })),
  );
  const stream = useGetStreamInfoDetailQuery(channelId);
  const { isOffline, checkConnection } = useConnection(channelId);
  const isRegionRefused = useIsRegionRefused(channelId, channelOption.categoryIdx ?? stream.data?.data.categoryIdx);
  const hasEnded = useStreamEnd(channelId);
  const [hasAgreed, setHasAgreed] = useState(false);

  const playerAlertType = getPlayerAlert({
    isRegionRefused,
    isAdult: channelOption.isAdult === true || stream.data?.data.isAdult === true,
    hasAgreed,
    isOffline,
    liveStatus,
    hasEnded,
  });
  /**
   * Until the server has said for whom the stream, its category and its channel are, or has failed to, nothing of it may
   * be seen or heard.
   */
  const isRated = !isLiveInfoLoading && !stream.isPending && (stream.isFetchedAfterMount || !stream.isFetching);
  const playStart = isRated && !isBlock && !playerAlertType;

  // Both at once: the player starts as soon as it may.
  useLayoutEffect(() => {
    useLiveInfoStore.getState().setLiveInfo({ playerAlertType, playStart });
  }, [playerAlertType, playStart]);

  return { handleWatchAgree: () => setHasAgreed(true), handleReconnecting: () => void checkConnection() };
}
