import type { ScrollEvent, SharedValue } from 'react-native-reanimated';

interface HeaderState {
  /** The list's position when it was last decided whether the header hides. */
  lastPosition: SharedValue<number>;
  isHidden: SharedValue<boolean>;
}

type Scroll = Pick<ScrollEvent, 'contentOffset' | 'layoutMeasurement' | 'contentSize'>;

/**
 * Hides the header on the way down and shows it on the way up, once the list has moved by `threshold` since the last
 * decision; slow scrolling adds up. The bounce at the end of a list is no way up, the one at its top is.
 */
export function followScroll(
  { lastPosition, isHidden }: HeaderState,
  { contentOffset, layoutMeasurement, contentSize }: Scroll,
  threshold: number,
) {
  'worklet';
  const { y } = contentOffset;
  const last = lastPosition.value;
  if (Math.abs(y - last) < threshold) return;
  const isAtBottom = y + layoutMeasurement.height + 1 >= contentSize.height;
  if (y > 0 && y > last) isHidden.value = true;
  else if (!isAtBottom || last < 0) isHidden.value = false;
  lastPosition.value = y;
}
