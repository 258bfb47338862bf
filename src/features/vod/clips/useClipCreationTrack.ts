import { useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useLater } from '@/hooks/useLater';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useSpriteImage } from '../snapShots/useSpriteImage';

/** How long the play button stays after the last press, in milliseconds. */
const BUTTON_TIME = 3500;

/** What the sheet of a new clip keeps from one opening to the next: the film's pictures, its player and its question. */
export function useClipCreationTrack() {
  const video = useVodInfoStore(useShallow(({ channelId, vodNo }) => ({ channelId, vodNo })));
  const { getFullImgUrl } = useSpriteImage({ type: 'vod', ...video });
  const [isVisibleAlertCloseBS, setIsVisibleAlertCloseBS] = useState(false);
  const [isShowPauseBtn, setButton] = useState(false);
  const [isPause, setIsPause] = useState(false);
  const later = useLater();
  return {
    /** The addresses of the sheets with the video's pictures, in order. */
    listThumbnail: getFullImgUrl(),
    isVisibleAlertCloseBS,
    setIsVisibleAlertCloseBS,
    isShowPauseBtn,
    setIsShowPauseBtn(isShown: boolean) {
      setButton(isShown);
      later(() => setButton(false), BUTTON_TIME);
    },
    isPause,
    setIsPause,
  };
}
