import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** The studio, and the way back into it. */
export const broadcastRoutes: ScreenTable = {
  // A swipe must not end a stream.
  [DirectRoutes.BROADCAST]: { options: { gestureEnabled: false } },
};
