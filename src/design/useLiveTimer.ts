import { useCallback, useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import { formatElapsedTime } from './format/durations';

/** A stopwatch. It goes by the clock: some phones go on counting in the background, others stop. */
export function useLiveTimer() {
  const [start, setStart] = useState<number>();
  const [seconds, setSeconds] = useState(0);

  useEffect(() => {
    if (start === undefined) return undefined;
    const update = () => setSeconds(Math.round((Date.now() - start) / 1000));
    update();
    const timer = setInterval(update, 1000);
    const stopWatching = appState.addListener(update);
    return () => {
      clearInterval(timer);
      stopWatching();
    };
  }, [start]);

  const startTimer = useCallback((from = Date.now()) => setStart(from), []);
  const resetTimer = useCallback(() => {
    setStart(undefined);
    setSeconds(0);
  }, []);

  return { seconds, startTimer, resetTimer, formatTime: formatElapsedTime(seconds * 1000) };
}
