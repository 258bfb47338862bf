import type { Orientation } from './types';

/** How much more a side must hang down than its neighbour: a phone held at a slant stays as it was. */
const LEAD = 1.7;

/** Below this, in m/s², the phone lies on a table and neither side hangs down. */
const FLAT = 5;

/** How a phone is held, from the pull of the earth along its width (to the right) and its height (upwards). */
export function toPhoneOrientation({ x, y }: { x: number; y: number }, current?: Orientation): Orientation | undefined {
  if (Math.hypot(x, y) < FLAT) return current;
  if (Math.abs(x) > LEAD * Math.abs(y)) return x < 0 ? 'LANDSCAPE-LEFT' : 'LANDSCAPE-RIGHT';
  if (Math.abs(y) > LEAD * Math.abs(x)) return y < 0 ? 'PORTRAIT' : 'PORTRAIT-UPSIDEDOWN';
  return current;
}
