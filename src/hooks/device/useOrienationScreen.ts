import { useEffect } from 'react';
import { orientationService } from '@/platform/orientation';
import type { Size } from '@/platform/window/types';
import { windowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { toScreenMode } from './toScreenMode';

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
      const orientation = await orientationService.getOrientation();
      if (latest !== size) return;
      const horizontalMode = orientation !== 'PORTRAIT' && orientation !== 'UNKNOWN';
      const { isFoldDevice, screenMode } = useDeviceStyleStore.getState();
      useDeviceStyleStore.setState({
        horizontalMode,
        screenMode: isFoldDevice ? toScreenMode(horizontalMode ? size.height : size.width) : screenMode,
      });
    });
    return () => {
      latest = undefined;
      removeListener();
    };
  }, []);
}
