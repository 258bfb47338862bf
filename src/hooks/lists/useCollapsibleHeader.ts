import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { followScroll } from './followScroll';
import { useContentStyle, useHeaderStyle } from './useHeaderStyle';

const THRESHOLD = 15;

interface CollapsibleHeader {
  headerHeight: number;
  /** Runs after every scroll event. */
  onScrollList?: () => void;
}

/** A header that leaves while its list scrolls down. `onScroll` goes to an animated list. */
export function useCollapsibleHeader({ headerHeight, onScrollList }: CollapsibleHeader) {
  const lastPosition = useSharedValue(0);
  const isHidden = useSharedValue(false);

  const onScroll = useAnimatedScrollHandler((event) => {
    followScroll({ lastPosition, isHidden }, event, THRESHOLD);
    if (onScrollList) scheduleOnRN(onScrollList);
  });

  return {
    animatedHeaderStyle: useHeaderStyle(isHidden, 0, headerHeight),
    animatedContentStyle: useContentStyle(isHidden, 2 * headerHeight),
    onScroll,
  };
}
