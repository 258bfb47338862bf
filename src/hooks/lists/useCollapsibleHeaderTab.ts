import { useCallback } from 'react';
import type { ScrollEvent } from 'react-native-reanimated';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { followScroll } from './followScroll';
import { useContentStyle, useHeaderStyle } from './useHeaderStyle';

interface CollapsibleHeaderTab {
  headerHeight: number;
  headerTwoHeight?: number;
  /** Runs after every scroll event of either list. */
  onScrollList?: (event: ScrollEvent) => void;
  /** How far a list has to move. */
  scrollInstance?: number;
}

/**
 * One header, of one row or two, over a tab view with two lists. Where it hides for both, a change of the tab calls
 * `showHeader`: the other list may be too short to bring it back.
 */
export function useCollapsibleHeaderTab({
  headerHeight,
  headerTwoHeight = 0,
  onScrollList,
  scrollInstance = 15,
}: CollapsibleHeaderTab) {
  const lastPosition = useSharedValue(0);
  const isHidden = useSharedValue(false);

  const follow = (event: ScrollEvent) => {
    'worklet';
    followScroll({ lastPosition, isHidden }, event, scrollInstance);
    if (onScrollList) scheduleOnRN(onScrollList, event);
  };

  return {
    animatedHeaderStyle: useHeaderStyle(isHidden, 0, headerHeight),
    animatedHeaderTwoStyle: useHeaderStyle(isHidden, headerHeight - 2, headerTwoHeight),
    animatedContentStyle: useContentStyle(isHidden, headerHeight),
    onScrollTabOne: useAnimatedScrollHandler(follow),
    onScrollTabTwo: useAnimatedScrollHandler(follow),
    showHeader: useCallback(() => {
      isHidden.value = false;
      // The other list stands elsewhere: its first event is no movement yet.
      lastPosition.value = NaN;
    }, [isHidden, lastPosition]),
  };
}
