import type { SharedValue } from 'react-native-reanimated';
import { withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { windowSize } from '@/platform/window';

/** Slides a floating player out to the side it's dragged to, or else to the right. `onEnd` runs even when cut short. */
export function slideOut(translationX: SharedValue<number>, onEnd?: () => void) {
  const { width } = windowSize.get();
  translationX.value = withTiming(translationX.value < 0 ? -width : width, undefined, () => {
    'worklet';
    if (onEnd) scheduleOnRN(onEnd);
  });
}
