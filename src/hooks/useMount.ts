import { useEffect, useState } from 'react';

/** Runs the callback of the first render once, when the component stands. What it returns is not a clean-up. */
export function useMount(callback: () => void) {
  const [first] = useState(() => callback);
  useEffect(() => void first(), [first]);
}
