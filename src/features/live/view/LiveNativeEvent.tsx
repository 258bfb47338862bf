import { useEffect } from 'react';
import { useChatBuffer } from '@/features/chat/useChatBuffer';
import { addVideoEventListener, VideoPlayerModule } from '@/native/VideoPlayerModule';
import { IsIos } from '@/platform/system';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';

/** An iPhone's player tells only the bit rate at which it plays; the quality list knows the size. */
function keepResolution({ bitrate }: { bitrate?: number }) {
  const { qualityList, setPlayerResolution } = useLiveMediaStore.getState();
  const quality = qualityList.find(({ bandwidth }) => bandwidth === bitrate);
  if (IsIos && quality) setPlayerResolution(quality.resolution);
}

/** Fills the chat list and watches the native player while the live view is open. Draws nothing. */
export function LiveNativeEvent() {
  useChatBuffer();

  useEffect(() => {
    if (!VideoPlayerModule) return undefined;
    VideoPlayerModule.startObserver();
    const removeListener = addVideoEventListener(keepResolution);
    return () => {
      removeListener();
      VideoPlayerModule?.stopObserver();
    };
  }, []);

  return null;
}
