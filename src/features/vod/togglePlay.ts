import { useVodMediaStore } from '@/stores/useVodMediaStore';
import { useVodVideoStore } from '@/stores/useVodVideoStore';
import { VIDEO_PLAYER_STATES } from '@/stores/vodPlayer';

const { setIsPlay } = useVodMediaStore.getState();
const { setVideoState, setVideoCurrentTime, setIsVideoLoading } = useVodVideoStore.getState();

export function pause() {
  if (!useVodMediaStore.getState().isPlay) return;
  setIsPlay(false);
  setVideoState(VIDEO_PLAYER_STATES.PAUSED);
}

/** A video that has ended begins again. */
export function togglePlay() {
  const { videoState, videoPlayerRef, isDragProgressing } = useVodVideoStore.getState();
  if (isDragProgressing) return;
  if (useVodMediaStore.getState().isPlay) return pause();
  if (videoState === VIDEO_PLAYER_STATES.ENDED) {
    setIsVideoLoading(true);
    videoPlayerRef?.seek(0);
    setVideoCurrentTime(0);
  }
  setIsPlay(true);
  setVideoState(VIDEO_PLAYER_STATES.PLAYING);
}
