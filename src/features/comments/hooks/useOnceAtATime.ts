import { useState } from 'react';

/**
 * Ignores what is asked for again while a request of the same name still runs, as by a double press. A failure that
 * nobody shows to the person is for developers.
 */
export function useOnceAtATime() {
  const [running] = useState(() => new Set<string>());
  return async (name: string, send: () => Promise<unknown>) => {
    if (running.has(name)) return;
    running.add(name);
    try {
      await send();
    } catch (error) {
      console.warn(name, String(error));
    } finally {
      running.delete(name);
    }
  };
}
