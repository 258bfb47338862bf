import { useCallback, useEffect, useRef } from 'react';

/** Runs a step after a delay. A new step replaces one that still waits, and none runs once the caller is unmounted. */
export function useLater() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback((step: () => void, wait: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(step, wait);
  }, []);
}
