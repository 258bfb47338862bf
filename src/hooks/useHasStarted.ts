import { useEffect, useState } from 'react';

/**
 * False in the first drawing of a component, and true right after all that this has set going. For a screen with something
 * in it that should start before the rest of it is built.
 */
export function useHasStarted() {
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasStarted(true));
    return () => clearTimeout(timer);
  }, []);
  return hasStarted;
}
