import { useEffect } from 'react';
import { addVideoEventListener, VideoPlayerModule } from '@/native/VideoPlayerModule';
import { IsIos } from '@/platform/system';
import type { FloatingView } from './state/createFloatingView';

/**
 * Keeps up the size of a view's picture while a native player shows it. An iPhone's player tells only the bit rate at
 * which it plays; the quality list knows the size.
 */
export function useVideoResolution({ useMedia }: FloatingView) {
  useEffect(() => {
    if (!VideoPlayerModule) return undefined;
    VideoPlayerModule.startObserver();
    const removeListener = addVideoEventListener(({ bitrate }) => {
      const { qualityList, setPlayerResolution } = useMedia.getState();
      const quality = qualityList?.find(({ bandwidth }) => bandwidth === bitrate);
      if (IsIos && quality) setPlayerResolution(quality.resolution);
    });
    return () => {
      removeListener();
      VideoPlayerModule?.stopObserver();
    };
  }, [useMedia]);
}
