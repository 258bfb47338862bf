import { useMemo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useWindowSize } from '@/platform/window';
import { slideOut } from '@/stores/slideOut';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { getCurrentGeometry } from './gestures/getCurrentGeometry';
import { snapTo } from './gestures/snapTo';

/** The places of a floating view in this window, and the two ways it moves by itself. */
export function useVideoPanGestureControls(panTranslationY: SharedValue<number>, panTranslationX: SharedValue<number>) {
  const window = useWindowSize();
  const insets = useInsets();

  return useMemo(
    () => ({
      ...getCurrentGeometry(window, insets),
      handleViewSnapPointY: (index: 0 | 1) => snapTo(panTranslationY, index),
      handleViewDismissSnapPointX: (onEnd?: () => void) => slideOut(panTranslationX, onEnd),
    }),
    [window, insets, panTranslationY, panTranslationX],
  );
}
