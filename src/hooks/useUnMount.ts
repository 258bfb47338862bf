import { useEffect, useState } from 'react';

/** Runs the callback of the first render once, when the component goes away. */
export function useUnMount(callback: () => void) {
  const [first] = useState(() => callback);
  useEffect(() => () => void first(), [first]);
}
