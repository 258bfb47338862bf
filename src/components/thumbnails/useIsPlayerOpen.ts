import { useLiveVisibleState } from '@/stores/useLiveVisibleStore';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';

/** A stream or a video is open, as a whole or as the mini player. No preview plays beside it. */
export function useIsPlayerOpen(): boolean {
  const isLiveVisible = useLiveVisibleState();
  const isVodVisible = useVodVisibleStore((state) => state.isVodVisible);
  return isLiveVisible || isVodVisible;
}
