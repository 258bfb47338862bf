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

export function play() {
  setIsPlay(true);
  setVideoState(VIDEO_PLAYER_STATES.PLAYING);
}

/** A video at its end begins again. */
export function togglePlay() {
  const { videoState, videoPlayerRef, videoCurrentTime, videoDuration, isDragProgressing } = useVodVideoStore.getState();
  if (isDragProgressing) return;
  if (useVodMediaStore.getState().isPlay) return pause();
  const hasEnded = videoState === VIDEO_PLAYER_STATES.ENDED;
  if (hasEnded || (videoDuration > 0 && videoCurrentTime >= videoDuration)) {
    setIsVideoLoading(true);
    videoPlayerRef?.seek(0);
    setVideoCurrentTime(0);
  }
  play();
}
