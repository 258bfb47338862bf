import { useCallback, useRef } from 'react';

/**
 * For what a press sends: as long as one task runs, further ones are dropped. A task about another `subject` isn't. A
 * failure that nobody shows to the person is for developers.
 */
export function useOneAtATime() {
  const running = useRef(new Set<string | number | undefined>());
  return useCallback(async (task: () => Promise<unknown>, subject?: string | number) => {
    if (running.current.has(subject)) return;
    running.current.add(subject);
    try {
      await task();
    } catch (error) {
      console.warn(String(error));
    } finally {
      running.current.delete(subject);
    }
  }, []);
}
