import { useCallback, useEffect, useRef } from 'react';

/** The returned function tells after a wait whether the caller is still on screen, to show what has come of it. */
export function useIsThere() {
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => void (isThere.current = false);
  }, []);
  return useCallback(() => isThere.current, []);
}
