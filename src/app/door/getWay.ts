import { DirectRoutes } from '@/navigation/routes';
import { signInRoutes } from '@/navigation/signInRoutes';
import type { LinkTarget } from '@/navigation/useDeepLink';

/** What somebody has pressed outside the application: a push message that tells of a stream, or a link. */
export type Pressed = LinkTarget | { to: 'stream'; channelId: string };

interface Surroundings {
  /** The member is on the air, or about to be. */
  isOnAir: boolean;
  /** The open screens, the one in front last. */
  routes: { name: string; params?: object }[];
}

/**
 * What becomes of a pressed link or push message:
 * - `studio`: the studio comes back, and nothing opens.
 * - `stay`: nothing changes.
 * - `wait`: its page opens when the sign-in is over or left.
 * - `show`: its page is open already, and what covers it goes.
 * - `open`: its page opens above what is there.
 */
export type Way = 'studio' | 'stay' | 'wait' | 'show' | 'open';

export const isSigningIn = (routes: Surroundings['routes']) => routes.some(({ name }) => signInRoutes.includes(name));

/** Where a press from outside leads, by what is going on. */
export function getWay(pressed: Pressed, { isOnAir, routes }: Surroundings): Way {
  if (isOnAir) return 'studio';
  if (pressed.to === 'channel') {
    const { name, params } = routes.at(-1)!;
    const isInFront = name === DirectRoutes.CHANNEL_DETAIL && Object(params).channelId === pressed.channelId;
    return isInFront ? 'show' : 'open';
  }
  if (!isSigningIn(routes)) return 'open';
  return pressed.to === 'stream' ? 'wait' : 'stay';
}
