import { useMemo } from 'react';
import { useWindowSize } from '@/platform/window';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { getCurrentGeometry } from '../state/getCurrentGeometry';

/** The places of a floating view in this window, whatever becomes of it. */
export function useVideoPanGestureControls() {
  const window = useWindowSize();
  const insets = useInsets();
  return useMemo(() => getCurrentGeometry(window, insets), [window, insets]);
}
