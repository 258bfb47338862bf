import { useEffect, useRef } from 'react';
import { useBroadcastStore } from '../state/useBroadcastStore';

const START = 3;
const STEP = 1000;

/** Counts from three to the stream's start. It ends with its caller. */
export function useCountdown() {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  function cancel() {
    clearInterval(timer.current);
    useBroadcastStore.getState().setStartCount(0);
  }

  function count(onEnd: () => void) {
    const { setStartCount } = useBroadcastStore.getState();
    let left = START;
    clearInterval(timer.current);
    setStartCount(left);
    timer.current = setInterval(() => {
      left -= 1;
      setStartCount(left);
      if (left > 0) return;
      clearInterval(timer.current);
      onEnd();
    }, STEP);
  }

  useEffect(() => cancel, []);

  return { count, cancel };
}
