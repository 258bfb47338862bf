import { useRef } from 'react';
import type { PressPlace } from '@/features/player/gestures/PictureArea';
import type { RippleHandle } from '@/features/player/Ripple';
import { useVodVideoStore } from '@/stores/useVodVideoStore';
import { SeekEcho } from '../components/SeekEcho';

/** Two taps on the left half of the picture lead back, on the right half forward. */
export function useDoubleTapSeek() {
  const left = useRef<RippleHandle>(null);
  const right = useRef<RippleHandle>(null);

  return {
    echo: (
      <>
        <SeekEcho ref={left} isBack />
        <SeekEcho ref={right} />
      </>
    ),
    onDoublePress({ x, y, width }: PressPlace) {
      const middle = width / 2;
      if (x === middle) return;
      const isBack = x < middle;
      if (isBack) left.current?.onPress({ x, y });
      else right.current?.onPress({ x: x - middle, y });
      useVodVideoStore.getState().handelVideoSeekByStep(isBack);
    },
  };
}
