import { useEffect } from 'react';
import { orientationService } from '@/platform/orientation';
import { IsIos } from '@/platform/system';
import type { Size } from '@/platform/window/types';
import { isComputerWindow, windowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { toScreenMode } from './toScreenMode';

/** An iPhone tells the window's new size when a turn begins, and its new orientation only when the turn is over. */
async function isOnSide({ width, height }: Size) {
  if (IsIos) return width > height;
  const orientation = await orientationService.getOrientation();
  return orientation !== 'PORTRAIT' && orientation !== 'UNKNOWN';
}

/**
 * Locks the window upright at the start, which players and the studio change later, and keeps the store's orientation
 * up to date. On a folding phone the window's upright width decides between the wide and the narrow layout.
 */
export function useOrienationScreen() {
  useEffect(() => {
    orientationService.lockToPortrait();
    let latest: Size | undefined;
    const removeListener = windowSize.addListener(async (size) => {
      latest = size;
      const horizontalMode = await isOnSide(size);
      if (latest !== size) return;
      const { isFoldDevice, screenMode } = useDeviceStyleStore.getState();
      // In full screen a computer's window lies on its side as well, but hasn't turned.
      const uprightWidth = horizontalMode && !isComputerWindow ? size.height : size.width;
      useDeviceStyleStore.setState({
        horizontalMode,
        screenMode: isFoldDevice ? toScreenMode(uprightWidth) : screenMode,
      });
    });
    return () => {
      latest = undefined;
      removeListener();
    };
  }, []);
}
