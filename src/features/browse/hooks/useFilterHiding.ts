import { useCallback } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** How far a list has to be past the header before the filters leave. */
const START = 36;

/** How far it has to move one way before they leave or come back. */
const STEP = 50;

interface FilterHiding {
  /** The position of the list that is shown, out of several. */
  scrollList: SharedValue<number>;
  /** How far the header above the filters scrolls away. */
  headerHeight: number;
  /** Hears of every new position. */
  onScrollList: (position: number) => void;
}

/** Tells whether the filters over the lists give way to the cards: on the way down, once the header has gone. */
export function useFilterHiding({ scrollList, headerHeight, onScrollList }: FilterHiding) {
  const lastScrollY = useSharedValue(0);
  const isScrollDown = useSharedValue(false);

  useAnimatedReaction(
    () => scrollList.value,
    (position, before) => {
      if (before === null || position === before) return;
      const last = lastScrollY.value;
      const isNear = position < headerHeight + START && !isScrollDown.value;
      if (!isNear && !(Math.abs(position - last) < STEP)) {
        if (position > 0 && position > last) isScrollDown.value = true;
        else if (last > 0) isScrollDown.value = false;
        lastScrollY.value = position;
      }
      scheduleOnRN(onScrollList, position);
    },
  );

  const showFilters = useCallback(() => {
    isScrollDown.value = false;
    // Another list has a position of its own, so the first one it reports must not count as a movement.
    lastScrollY.value = NaN;
  }, [isScrollDown, lastScrollY]);

  return { isScrollDown, showFilters };
}
