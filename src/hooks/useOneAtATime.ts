import { useCallback, useRef } from 'react';

/** For what a press sends: as long as one task runs, further ones are dropped. */
export function useOneAtATime() {
  const isBusy = useRef(false);
  return useCallback(async (task: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await task();
    } finally {
      isBusy.current = false;
    }
  }, []);
}
