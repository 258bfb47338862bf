import { useLayoutEffect, useRef } from 'react';
import type { UseInert } from './types';

/** In a browser the toolkit's `pointerEvents` doesn't reach beyond the next view that has its own. */
export const useInert: UseInert = (isInert) => {
  const view = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (view.current) view.current.inert = isInert;
  }, [isInert]);
  return { ref: view, pointerEvents: 'box-none', 'aria-hidden': isInert };
};
