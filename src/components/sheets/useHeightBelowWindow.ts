import { useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * For a sheet of several positions, whose content is as high as the highest one has room for. The part that now lies below
 * the window is to be left free, so that all can be scrolled into sight. `heights` are those of the positions, and
 * `animatedIndex` goes to the sheet.
 */
export function useHeightBelowWindow(heights: number[]) {
  const [position, setPosition] = useState(0);
  const animatedIndex = useSharedValue(0);
  useAnimatedReaction(
    // The sheet's `onChange` tells nothing when a finger has brought it exactly to another position.
    () => (Number.isInteger(animatedIndex.value) ? Math.max(animatedIndex.value, 0) : undefined),
    (index) => {
      if (index !== undefined) scheduleOnRN(setPosition, index);
    },
  );
  const highest = heights.at(-1) ?? 0;
  return { heightBelowWindow: highest - (heights[position] ?? highest), animatedIndex };
}
