import { useCallback, useEffect, useState } from 'react';

/** How long a one-time code holds, in seconds. */
export const DEFAULT_COUNTDOWN_SECONDS = 299;

/** How long after one code the next can be asked for, in seconds. */
export const RESEND_TIME = 30;

/** Whole seconds left until a moment. They follow the clock: a phone that slept in a pocket wakes with the right time. */
function useSecondsLeft() {
  const [end, setEnd] = useState<number>();
  const [left, setLeft] = useState(0);

  useEffect(() => {
    if (end === undefined || left === 0) return;
    const next = end - (left - 1) * 1000;
    // Rounded, since a timer may also ring a moment early.
    const tick = () => setLeft(Math.max(0, Math.round((end - Date.now()) / 1000)));
    const timer = setTimeout(tick, next - Date.now());
    return () => clearTimeout(timer);
  }, [end, left]);

  const start = useCallback((seconds: number) => {
    setEnd(Date.now() + seconds * 1000);
    setLeft(seconds);
  }, []);
  /** Leaves the seconds as they stand. */
  const stop = useCallback(() => setEnd(undefined), []);
  return { left, start, stop };
}

const twoDigits = (count: number) => `${count}`.padStart(2, '0');

/** The time that a one-time code holds, and the gate that keeps the next one back for a while. */
export function useCountDown(seconds = DEFAULT_COUNTDOWN_SECONDS) {
  const { left: timeLeft, start, stop: clear } = useSecondsLeft();
  const { left: resendLeft, start: closeGate } = useSecondsLeft();
  return {
    timeLeft,
    timeDisplay: `${twoDigits(Math.floor(timeLeft / 60))}:${twoDigits(timeLeft % 60)}`,
    start: useCallback(() => start(seconds), [start, seconds]),
    clear,
    /** To be called when a code has been sent. */
    onResend: useCallback(() => closeGate(RESEND_TIME), [closeGate]),
    isAllowRequestOtpAfter30s: resendLeft === 0,
  };
}
