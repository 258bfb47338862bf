import type { UseInert } from './types';

export const useInert: UseInert = (isInert) => ({
  pointerEvents: isInert ? 'none' : 'box-none',
  'aria-hidden': isInert,
  // A view that is only "box-none" may have no native one. All that it holds would be taken out of the window and put in
  // again with each change: videos blink, and lists stop rolling.
  collapsable: false,
});

/** Fingers are kept away by what the view draws over the others. */
export const useModal: UseInert = (isModal) => ({ accessibilityViewIsModal: isModal });
