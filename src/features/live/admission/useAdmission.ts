import { useLayoutEffect } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useGetStreamInfoDetailQuery } from '@/api/queries/streams';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { getPlayerAlert } from './getPlayerAlert';
import { useHasAgreed } from './useAnswersStore';
import { useIsOffline } from './useIsOffline';
import { useIsRegionRefused } from './useIsRegionRefused';
import { useRelayRefusals } from './useRelayRefusals';
import { useStreamEnd } from './useStreamEnd';

/**
 * Decides for the open live view whether its stream may play, and what stands in place of the picture. The live screen
 * calls it once; everybody else reads the outcome in the live info store.
 */
export function useAdmission() {
  const { channelId, isBlock, isLiveInfoLoading } = useLiveInfoStore(
    useShallow(({ channelId, isBlock, isLiveInfoLoading }) => ({ channelId, isBlock, isLiveInfoLoading })),
  );
  const { channelOption, liveStatus } = useSdkStore(
    useShallow(({ channelOption, liveStatus }) => ({ channelOption, liveStatus })),
  );
  const stream = useGetStreamInfoDetailQuery(channelId);
  const isRegionRefused = useIsRegionRefused(channelId, channelOption.categoryIdx ?? stream.data?.data.categoryIdx);
  const hasAgreed = useHasAgreed();
  const isOffline = useIsOffline(channelId);
  const hasEnded = useStreamEnd(channelId);
  useRelayRefusals();

  const playerAlertType = getPlayerAlert({
    isRegionRefused,
    isAdult: channelOption.isAdult === true || stream.data?.data.isAdult === true,
    hasAgreed,
    isOffline,
    liveStatus,
    hasEnded,
  });
  /**
   * The server has told who may watch the stream, its category and its channel, or its answer has failed. Before that
   * the stream may be neither seen nor heard.
   */
  const isRated = !isLiveInfoLoading && !stream.isPending && (stream.isFetchedAfterMount || !stream.isFetching);
  const playStart = isRated && !isBlock && !playerAlertType;

  // Both values reach the store in one update, since the player starts as soon as `playStart` is true.
  useLayoutEffect(() => {
    useLiveInfoStore.getState().setLiveInfo({ playerAlertType, playStart });
  }, [playerAlertType, playStart]);
}
