import { IsIos } from '@/platform/system';
import { windowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { getPlayerGeometry } from './playerGeometry';

const startWindow = windowSize.get();

/** The places of a floating view in the window as it is now. */
export const getCurrentGeometry = (window = windowSize.get(), insets = useDeviceStyleStore.getState().insets) =>
  getPlayerGeometry({ window, startWindow, insets, isIos: IsIos });
