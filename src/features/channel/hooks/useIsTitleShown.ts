import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The part of the profile that scrolls away before the header names the channel in its place. */
const GONE_PART = 1 / 3.5;

export function useIsTitleShown(scrollPosition: SharedValue<number>, profileHeight: number): boolean {
  const [isShown, setIsShown] = useState(false);
  useAnimatedReaction(
    () => profileHeight > 0 && scrollPosition.value > profileHeight * GONE_PART,
    (isNow, wasBefore) => {
      if (isNow !== wasBefore) scheduleOnRN(setIsShown, isNow);
    },
    [profileHeight],
  );
  return isShown;
}
