import type { SharedValue } from 'react-native-reanimated';
import { withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { windowSize } from '@/platform/window';

/** Slides a floating view out to the side that it is dragged to, or else to the right; something may cut it short. */
export function slideOut(translationX: SharedValue<number>, onEnd?: () => void) {
  const { width } = windowSize.get();
  translationX.value = withTiming(translationX.value < 0 ? -width : width, undefined, () => {
    'worklet';
    if (onEnd) scheduleOnRN(onEnd);
  });
}
