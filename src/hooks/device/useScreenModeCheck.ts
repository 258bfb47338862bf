import { useEffect } from 'react';
import { windowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { toScreenMode } from './toScreenMode';

/** Measures the window once, at the start. */
export function useScreenModeCheck() {
  useEffect(() => {
    const { width, height } = windowSize.get();
    useDeviceStyleStore.setState({ screenMode: toScreenMode(width), screenLayout: { width, height } });
  }, []);
}
