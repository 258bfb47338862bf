import {
  addOrientationChangeListener,
  getOrientationAsync,
  lockAsync,
  Orientation as Reported,
  OrientationLock as Lock,
  unlockAsync,
} from 'expo-screen-orientation';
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
  unlock: () => void unlockAsync().catch((error: unknown) => console.warn('orientation', error)),
  getOrientation: async () => orientations[await getOrientationAsync()],
  /** Reports come only while the window may turn, which it does only with auto-rotate on. */
  isAutoRotateOn: async () => true,
  addDeviceListener(listener) {
    const subscription = addOrientationChangeListener(({ orientationInfo }) =>
      listener(orientations[orientationInfo.orientation]),
    );
    return () => subscription.remove();
  },
  addLockListener(listener) {
    lockListeners.add(listener);
    return () => lockListeners.delete(listener);
  },
};
