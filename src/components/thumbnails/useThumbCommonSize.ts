import { useSyncExternalStore } from 'react';
import { windowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import type { CardSection } from './getThumbCommonSize';
import { getThumbCommonSize } from './getThumbCommonSize';

const startWidth = windowSize.get().width;

/** Cards keep the size of the start, also while the window lies on its side. A fold device's follow the window. */
export function useThumbCommonSize(section: CardSection, isKeepWidth = false) {
  const screenMode = useDeviceStyleStore((state) => state.screenMode);
  const isFoldDevice = useDeviceStyleStore((state) => state.isFoldDevice);
  const keptWidth = useDeviceStyleStore((state) => state.screenLayout.width);
  const width = useSyncExternalStore(windowSize.addListener, () =>
    isFoldDevice ? windowSize.get().width : startWidth,
  );
  return getThumbCommonSize(section, screenMode, isKeepWidth ? keptWidth : width);
}
