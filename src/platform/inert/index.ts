import type { UseInert } from './types';

export const useInert: UseInert = (isInert) => ({
  pointerEvents: isInert ? 'none' : 'box-none',
  'aria-hidden': isInert,
});
