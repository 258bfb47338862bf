import { BackHandler as NativeBackKey } from 'react-native';
import type { BackHandler, BackKey, BackTarget } from './types';

const lastHandlers = new Set<BackHandler>();

/** Asks the last handlers. Added while the script loads, so that it stands before the handlers of all components. */
NativeBackKey.addEventListener('hardwareBackPress', () => [...lastHandlers].some((handler) => handler()));

export const backKey: BackKey = {
  addHandler(handler) {
    // React Native keeps a function only once, however often it is added, and all sheets add the same.
    const subscription = NativeBackKey.addEventListener('hardwareBackPress', () => handler());
    return () => subscription.remove();
  },
  addLastHandler(handler) {
    lastHandlers.add(handler);
    return () => lastHandlers.delete(handler);
  },
};

/** On a phone the navigation container listens by itself. */
export function useNavigationBack(_navigation: BackTarget): void {}
