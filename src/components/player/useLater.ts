import { useEffect, useRef } from 'react';

/** For a step that waits for a movement on the screen. The latest one counts, as long as the caller is shown. */
export function useLater() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (step: () => void, wait: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(step, wait);
  };
}
