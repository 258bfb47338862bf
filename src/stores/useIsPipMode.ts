import { useLiveMediaStore } from './useLiveMediaStore';
import { useVodMediaStore } from './useVodMediaStore';

/**
 * Whether the application is in picture-in-picture, where only the player's picture has room. Views over the player are
 * hidden meanwhile and not unmounted, since somebody may be typing in them.
 */
export function useIsPipMode(): boolean {
  const isLive = useLiveMediaStore(({ isPipMode }) => isPipMode);
  const isVideo = useVodMediaStore(({ isPipMode }) => isPipMode);
  return isLive || isVideo;
}
