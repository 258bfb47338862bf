import type { SharedValue } from 'react-native-reanimated';
import { withSpring } from 'react-native-reanimated';
import { keyboard } from '@/platform/keyboard';
import { getCurrentGeometry } from './currentGeometry';

/** So light and stiff that the view moves at once when a finger lets it go. */
const spring = { mass: 0.2, damping: 10, stiffness: 100, overshootClamping: true };

/** Springs a floating view to the expanded place, 0, or to the mini player, 1. */
export function handleViewSnapPointY(panTranslationY: SharedValue<number>, index: 0 | 1) {
  keyboard.dismiss();
  panTranslationY.value = withSpring(getCurrentGeometry().SNAP_POINT[index], spring);
}
