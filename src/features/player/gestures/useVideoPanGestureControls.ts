import { useMemo } from 'react';
import { useWindowSize } from '@/platform/window';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useKeptGeometry } from '../state/currentGeometry';
import { getPlayerGeometry } from '../state/playerGeometry';

/** The places of a floating view, whatever becomes of the window. */
export function useVideoPanGestureControls() {
  const window = useWindowSize();
  const insets = useInsets();
  const { kept } = useKeptGeometry();
  return useMemo(() => kept ?? getPlayerGeometry(window, insets), [kept, window, insets]);
}
