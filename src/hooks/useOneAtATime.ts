import { useCallback, useRef } from 'react';

/**
 * For what a press sends: as long as one task runs, further ones are dropped. A failure that nobody shows to the person is
 * for developers.
 */
export function useOneAtATime() {
  const isBusy = useRef(false);
  return useCallback(async (task: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await task();
    } catch (error) {
      console.warn(String(error));
    } finally {
      isBusy.current = false;
    }
  }, []);
}
