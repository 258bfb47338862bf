import {
  getOrientationAsync,
  lockAsync,
  Orientation as Reported,
  OrientationLock as Lock,
} from 'expo-screen-orientation';
import { DeviceMotion } from 'expo-sensors';
import { toPhoneOrientation } from './toPhoneOrientation';
import type { Orientation, OrientationLock, OrientationService } from './types';

/** The library names the side that the home button is on, these names the side that the top is on. */
const orientations: Record<Reported, Orientation> = {
  [Reported.UNKNOWN]: 'UNKNOWN',
  [Reported.PORTRAIT_UP]: 'PORTRAIT',
  [Reported.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [Reported.LANDSCAPE_LEFT]: 'LANDSCAPE-RIGHT',
  [Reported.LANDSCAPE_RIGHT]: 'LANDSCAPE-LEFT',
};

const locks: Record<OrientationLock, Lock> = {
  PORTRAIT: Lock.PORTRAIT_UP,
  'LANDSCAPE-LEFT': Lock.LANDSCAPE_RIGHT,
  'LANDSCAPE-RIGHT': Lock.LANDSCAPE_LEFT,
};

/** Milliseconds between two looks at how the phone is held. */
const MOTION_INTERVAL = 200;

const lockListeners = new Set<(orientation: OrientationLock) => void>();

async function lock(orientation: OrientationLock) {
  try {
    await lockAsync(locks[orientation]);
    lockListeners.forEach((listener) => listener(orientation));
  } catch (error) {
    console.warn('orientation', error);
  }
}

export const orientationService: OrientationService = {
  lockToPortrait: () => void lock('PORTRAIT'),
  lockToLandscapeLeft: () => void lock('LANDSCAPE-LEFT'),
  lockToLandscapeRight: () => void lock('LANDSCAPE-RIGHT'),
  getOrientation: async () => orientations[await getOrientationAsync()],
  /** None of the modules in use can read whether auto-rotate is on. */
  isAutoRotateOn: async () => true,
  /** A locked window never tells how the phone is held, so the motion sensor does. */
  addDeviceListener(listener) {
    let current: Orientation | undefined;
    DeviceMotion.setUpdateInterval(MOTION_INTERVAL);
    const subscription = DeviceMotion.addListener(({ accelerationIncludingGravity: pull }) => {
      // Android's first reports come without the pull of the earth.
      if (!pull) return;
      const before = current;
      current = toPhoneOrientation(pull, before);
      if (before && current && current !== before) listener(current);
    });
    return () => subscription.remove();
  },
  addLockListener(listener) {
    lockListeners.add(listener);
    return () => lockListeners.delete(listener);
  },
};
