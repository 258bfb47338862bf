import { appWindow, phone } from '../browser/phone';
import type { OrientationLock, OrientationService } from './types';

const lockListeners = new Set<(orientation: OrientationLock) => void>();

function lock(orientation: OrientationLock) {
  appWindow.setState({ orientation });
  lockListeners.forEach((listener) => listener(orientation));
}

export const orientationService: OrientationService = {
  lockToPortrait: () => lock('PORTRAIT'),
  lockToLandscapeLeft: () => lock('LANDSCAPE-LEFT'),
  lockToLandscapeRight: () => lock('LANDSCAPE-RIGHT'),
  getOrientation: async () => appWindow.getState().orientation,
  isAutoRotateOn: async () => phone.getState().isAutoRotateOn,
  addDeviceListener: (listener) => phone.subscribe(({ orientation }) => orientation, listener),
  addLockListener(listener) {
    lockListeners.add(listener);
    return () => lockListeners.delete(listener);
  },
};
