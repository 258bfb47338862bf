import { useHeightBelowWindow } from '@/components/sheets/useHeightBelowWindow';
import { useWindowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

const LYING_WIDTH = 440;

/** If the player leaves less than this part of the window's height, the sheet takes the whole height. */
const LEAST_SHARE = 0.4;

/** The sheets of paid items stand in the middle of a window that is wider than high, whichever way the phone is held. */
export function usePaidSheetStyle() {
  const { width, height } = useWindowSize();
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode) || width > height;
  return { horizontalMode, style: { marginHorizontal: horizontalMode ? Math.max(0, (width - LYING_WIDTH) / 2) : 0 } };
}

/** The sheets of paid items open below a player as wide as the window, and can be drawn over it. */
export function usePaidSheetPlace() {
  const { horizontalMode, style } = usePaidSheetStyle();
  const { width, height } = useWindowSize();
  const topInset = useDeviceStyleStore(({ insets }) => insets.top);
  const highest = height - topInset;
  const belowPlayer = highest - width * 0.5625;
  const upright = belowPlayer < height * LEAST_SHARE ? [highest] : [belowPlayer, highest];
  const snapPoints = horizontalMode ? [height] : upright;
  const { heightBelowWindow, animatedIndex } = useHeightBelowWindow(snapPoints);
  return { horizontalMode, heightBelowWindow, place: { style, snapPoints, animatedIndex } };
}
