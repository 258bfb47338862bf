import { useEffect } from 'react';
import { VideoViewAction, VideoViewEventEmitter } from '@/navigation/VideoViewEventEmitter';

/** Hears whoever asks for the live view and can't reach it, such as a pressed push message. Draws nothing. */
export function VideoView({ onLive }: { onLive: (channelId: string) => void }) {
  useEffect(() => {
    VideoViewEventEmitter.addChangeListener(({ action, params }) => {
      if (action === VideoViewAction.LIVE && params?.channelId) onLive(params.channelId);
    });
    return () => VideoViewEventEmitter.removeChangeListener();
  }, [onLive]);

  return null;
}
