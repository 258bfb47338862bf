import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** The studio, and the way back into it. */
export const broadcastRoutes: ScreenTable = {
  [DirectRoutes.BROADCAST]: {
    load: () => import('./screens/BroadcastScreen').then(({ BroadcastScreen }) => BroadcastScreen),
    // A swipe must not end a stream.
    options: { gestureEnabled: false },
  },
  [DirectRoutes.BROADCAST_REDIRECT]: {
    load: () => import('./screens/BroadcastRedirect').then(({ BroadcastRedirect }) => BroadcastRedirect),
  },
};
