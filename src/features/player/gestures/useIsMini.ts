import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether a floating view is the mini player, or on its way there. */
export function useIsMini(snapPoint: SharedValue<number>) {
  const [isMini, setIsMini] = useState(false);
  useAnimatedReaction(
    () => snapPoint.value === 1,
    (isNow, wasBefore) => {
      if (isNow !== wasBefore) scheduleOnRN(setIsMini, isNow);
    },
  );
  return isMini;
}
