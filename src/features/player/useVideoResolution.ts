import { useEffect } from 'react';
import { addVideoEventListener, VideoPlayerModule } from '@/native/VideoPlayerModule';
import { IsIos } from '@/platform/system';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';

/** An iPhone's player tells only the bit rate at which it plays; the quality list knows the size. */
function keepResolution({ bitrate }: { bitrate?: number }) {
  const { qualityList, setPlayerResolution } = useLiveMediaStore.getState();
  const quality = qualityList.find(({ bandwidth }) => bandwidth === bitrate);
  if (IsIos && quality) setPlayerResolution(quality.resolution);
}

/** Keeps up the size of the live picture while a native player shows it. */
export function useVideoResolution() {
  useEffect(() => {
    if (!VideoPlayerModule) return undefined;
    VideoPlayerModule.startObserver();
    const removeListener = addVideoEventListener(keepResolution);
    return () => {
      removeListener();
      VideoPlayerModule?.stopObserver();
    };
  }, []);
}
