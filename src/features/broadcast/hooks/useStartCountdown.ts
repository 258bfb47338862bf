import { useEffect, useRef } from 'react';
import { useBroadcastStore } from '../state/useBroadcastStore';

const START = 3;
const STEP = 1000;

/** Counts from three to the stream's start. It ends with its caller, or when somebody sets the count to 0. */
export function useStartCountdown() {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  function cancel() {
    clearInterval(timer.current);
    useBroadcastStore.getState().cancelStart();
  }

  function count(onEnd: () => void) {
    const { setStartCount } = useBroadcastStore.getState();
    clearInterval(timer.current);
    setStartCount(START);
    timer.current = setInterval(() => {
      const left = useBroadcastStore.getState().startCount - 1;
      if (left <= 0) clearInterval(timer.current);
      if (left >= 0) setStartCount(left);
      if (left === 0) onEnd();
    }, STEP);
  }

  useEffect(() => cancel, []);

  return { count, cancel };
}
