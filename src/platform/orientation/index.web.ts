import { appWindow, phone } from '../browser/phone';
import { toWindowOrientation } from './toWindowOrientation';
import type { OrientationLock, OrientationService } from './types';

const lockListeners = new Set<(orientation: OrientationLock) => void>();

let currentLock: OrientationLock | null = 'PORTRAIT';

const turnWindow = () =>
  appWindow.setState(({ orientation }) => ({
    orientation: toWindowOrientation(currentLock, phone.getState(), orientation),
  }));

phone.subscribe(turnWindow);

function lock(orientation: OrientationLock) {
  currentLock = orientation;
  turnWindow();
  lockListeners.forEach((listener) => listener(orientation));
}

export const orientationService: OrientationService = {
  lockToPortrait: () => lock('PORTRAIT'),
  lockToLandscapeLeft: () => lock('LANDSCAPE-LEFT'),
  lockToLandscapeRight: () => lock('LANDSCAPE-RIGHT'),
  unlock() {
    currentLock = null;
    turnWindow();
  },
  getOrientation: async () => appWindow.getState().orientation,
  isAutoRotateOn: async () => phone.getState().isAutoRotateOn,
  addDeviceListener: (listener) => phone.subscribe(({ orientation }) => orientation, listener),
  addLockListener(listener) {
    lockListeners.add(listener);
    return () => lockListeners.delete(listener);
  },
};
