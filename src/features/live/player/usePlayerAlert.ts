import { useLayoutEffect, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useGetStreamInfoDetailQuery } from '@/api/queries/streams';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { getPlayerAlert } from './playerAlert';
import { useConnection } from './useConnection';
import { useIsRegionRefused } from './useIsRegionRefused';

/** Decides for the open live view whether its stream may play, and what stands in place of the picture. */
export function usePlayerAlert() {
  const { channelId, isBlock } = useLiveInfoStore(useShallow(({ channelId, isBlock }) => ({ channelId, isBlock })));
  const { channelOption, liveStatus } = useSdkStore(
    useShallow(({ channelOption, liveStatus }) => ({ channelOption, liveStatus })),
  );
  const stream = useGetStreamInfoDetailQuery(channelId);
  const { isOffline, checkConnection } = useConnection(channelId);
  const isRegionRefused = useIsRegionRefused(channelId, channelOption.categoryIdx ?? stream.data?.data.categoryIdx);
  const [hasAgreed, setHasAgreed] = useState(false);

  const playerAlertType = getPlayerAlert({
    isRegionRefused,
    isAdult: channelOption.isAdult === true || stream.data?.data.isAdult === true,
    hasAgreed,
    isOffline,
    liveStatus,
    isLive: channelOption.isLive !== false,
  });
  /** Until the server has said for whom the stream is, or has failed to, nothing of it may be seen. */
  const isRated = !stream.isPending && (stream.isFetchedAfterMount || !stream.isFetching);
  const playStart = isRated && !isBlock && !playerAlertType;

  // Both at once: the player starts as soon as it may.
  useLayoutEffect(() => {
    useLiveInfoStore.getState().setLiveInfo({ playerAlertType, playStart });
  }, [playerAlertType, playStart]);

  return { handleWatchAgree: () => setHasAgreed(true), handleReconnecting: () => void checkConnection() };
}
