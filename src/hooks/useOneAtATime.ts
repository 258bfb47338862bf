import { useCallback, useRef } from 'react';

/**
 * For requests that a press sends: while one task runs, further ones about the same `subject` are dropped. An error
 * that the task doesn't handle itself is only logged.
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
