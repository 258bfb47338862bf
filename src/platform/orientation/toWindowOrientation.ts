import type { PhoneState } from '../browser/protocol';
import type { OrientationLock } from './types';

/** A lock decides. Without one the window turns with the phone, though never upside down, or stays as it is. */
export function toWindowOrientation(
  lock: OrientationLock | null,
  { orientation, isAutoRotateOn }: Pick<PhoneState, 'orientation' | 'isAutoRotateOn'>,
  current: OrientationLock,
): OrientationLock {
  if (lock) return lock;
  return isAutoRotateOn && orientation !== 'PORTRAIT-UPSIDEDOWN' ? orientation : current;
}
