import { useCallback } from 'react';
import type { ScrollEvent } from 'react-native-reanimated';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { followScroll } from './followScroll';
import { useContentStyle, useHeaderStyle } from './useHeaderStyle';

interface CollapsibleHeaderTab {
  headerHeight: number;
  headerTwoHeight?: number;
  /** Runs after every scroll event of the first list. */
  onScrollListOne?: (event: ScrollEvent) => void;
  /** How far a list has to scroll before the header hides or shows. */
  scrollInstance?: number;
}

/**
 * One header, of one row or two, over a tab view with two lists. If it hides for both lists, the caller has to call
 * `showHeader` when the tab changes: the other list may be too short to scroll the header back.
 */
export function useCollapsibleHeaderTab({
  headerHeight,
  headerTwoHeight = 0,
  onScrollListOne,
  scrollInstance = 15,
}: CollapsibleHeaderTab) {
  const lastPosition = useSharedValue(0);
  const isHidden = useSharedValue(false);

  return {
    animatedHeaderStyle: useHeaderStyle(isHidden, 0, headerHeight),
    animatedHeaderTwoStyle: useHeaderStyle(isHidden, headerHeight - 2, headerTwoHeight),
    animatedContentStyle: useContentStyle(isHidden, headerHeight),
    onScrollTabOne: useAnimatedScrollHandler((event) => {
      followScroll({ lastPosition, isHidden }, event, scrollInstance);
      if (onScrollListOne) scheduleOnRN(onScrollListOne, event);
    }),
    onScrollTabTwo: useAnimatedScrollHandler((event) => {
      followScroll({ lastPosition, isHidden }, event, scrollInstance);
    }),
    showHeader: useCallback(() => {
      isHidden.value = false;
      // The other list has a scroll position of its own, so its first event must not count as a movement.
      lastPosition.value = NaN;
    }, [isHidden, lastPosition]),
  };
}
