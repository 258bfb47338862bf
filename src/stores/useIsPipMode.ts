import { useLiveMediaStore } from './useLiveMediaStore';
import { useVodMediaStore } from './useVodMediaStore';

/**
 * The whole application is the system's small window, where only a player's picture has room. What lies over it is hidden
 * meanwhile and not taken down, since somebody may be typing in it.
 */
export function useIsPipMode(): boolean {
  const isLive = useLiveMediaStore(({ isPipMode }) => isPipMode);
  const isVideo = useVodMediaStore(({ isPipMode }) => isPipMode);
  return isLive || isVideo;
}
