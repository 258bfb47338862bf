import { useEffect, useState } from 'react';

/**
 * False in a component's first render, and true as soon as the effects of that render have run. For a screen whose most
 * important part should start before the rest of it is built.
 */
export function useHasStarted() {
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasStarted(true));
    return () => clearTimeout(timer);
  }, []);
  return hasStarted;
}
