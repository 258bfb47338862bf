import { useMemo } from 'react';
import { useWindowSize } from '@/platform/window';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useKeptGeometry } from './state/currentGeometry';
import { getPlayerGeometry } from './state/playerGeometry';

/** The sizes and places of a floating view in this window; in full screen those from before the window turned. */
export function useVideoPanGestureControls() {
  const window = useWindowSize();
  const insets = useInsets();
  const { kept } = useKeptGeometry();
  return useMemo(() => kept ?? getPlayerGeometry(window, insets), [kept, window, insets]);
}
