import type { UseInert } from './types';

export const useInert: UseInert = (isInert) => ({
  pointerEvents: isInert ? 'none' : 'box-none',
  'aria-hidden': isInert,
});

/** Fingers are kept away by what the view draws over the others. */
export const useModal: UseInert = (isModal) => ({ accessibilityViewIsModal: isModal });
