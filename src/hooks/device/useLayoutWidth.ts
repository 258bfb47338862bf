import { useSyncExternalStore } from 'react';
import { windowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

/** The window's width by which cards are laid out: the one that was last measured, or that of now for a fold device. */
export function useLayoutWidth(followsWindow = false): number {
  const isFoldDevice = useDeviceStyleStore((state) => state.isFoldDevice);
  const measured = useDeviceStyleStore((state) => state.screenLayout.width);
  return useSyncExternalStore(windowSize.addListener, () =>
    followsWindow || isFoldDevice || !measured ? windowSize.get().width : measured,
  );
}
