import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether a shared value is 1. It draws its caller again only when that changes, not with each step on the way there. */
export function useIsOne(value: SharedValue<number>) {
  const [isOne, setIsOne] = useState(false);
  useAnimatedReaction(
    () => value.value === 1,
    (isNow, wasBefore) => {
      if (isNow !== wasBefore) scheduleOnRN(setIsOne, isNow);
    },
  );
  return isOne;
}
