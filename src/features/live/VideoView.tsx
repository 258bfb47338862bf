import { useEffect } from 'react';
import { VideoViewAction, VideoViewEventEmitter } from '@/navigation/VideoViewEventEmitter';
import { useLiveInfoRecord } from './hooks/useLiveInfoRecord';
import { useLiveViewControls } from './useLiveViewControls';

/** Opens the live view for whoever can't reach it, such as a pressed push message. Draws nothing. */
export function VideoView() {
  const { handleOpenLiveView } = useLiveViewControls();
  useLiveInfoRecord();

  useEffect(() => {
    VideoViewEventEmitter.addChangeListener(({ action, params }) => {
      if (action === VideoViewAction.LIVE && params?.channelId) handleOpenLiveView(params.channelId);
    });
    return () => VideoViewEventEmitter.removeChangeListener();
  }, [handleOpenLiveView]);

  return null;
}
