import { useEffect } from 'react';
import { addVideoEventListener, VideoPlayerModule } from '@/native/VideoPlayerModule';
import { IsIos } from '@/platform/system';
import type { FloatingView } from './state/createFloatingView';

/**
 * Keeps the size of the playing picture in the view's media store. An iPhone's native player reports only its bit rate,
 * for which the quality list knows the size.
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
