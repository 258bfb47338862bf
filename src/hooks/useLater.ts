import { useCallback, useEffect, useRef } from 'react';

/** For a step that has to wait. Only the latest one counts, and only as long as the caller is shown. */
export function useLater() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback((step: () => void, wait: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(step, wait);
  }, []);
}
