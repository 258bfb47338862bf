import { useEffect } from 'react';
import { VideoViewAction, VideoViewEventEmitter } from '@/navigation/VideoViewEventEmitter';

/** Opens the live view for code that can't reach it, such as that of a pressed push message. Draws nothing. */
export function VideoView({ onLive }: { onLive: (channelId: string) => void }) {
  useEffect(
    () =>
      VideoViewEventEmitter.addChangeListener(({ action, params }) => {
        if (action === VideoViewAction.LIVE && params?.channelId) onLive(params.channelId);
      }),
    [onLive],
  );

  return null;
}
