import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** A sheet that is let go this far from a place still returns to it. */
const THRESHOLD = 50;
const SPRING = { damping: 100, stiffness: 500 };

export type SheetPlace = 'closed' | 'open' | 'full';

/** Where the sheet's top edge stands in each place. */
export type SheetTops = Record<SheetPlace, number>;

/** The place that a sheet goes to when it is let go. A short pull upwards isn't enough to fill the screen. */
export function getPlaceOnRelease(top: number, tops: SheetTops): SheetPlace {
  'worklet';
  if (top < tops.full + THRESHOLD) return 'full';
  return top > tops.open + THRESHOLD ? 'closed' : 'open';
}

interface Options {
  tops: SheetTops;
  /** The sheet doesn't follow the finger, and calls `onLockedRelease` when it is let go. */
  isLocked: boolean;
  onDragStart: () => void;
  onLockedRelease: () => void;
  /** Called when the sheet is let go far below its open place. */
  onClose: () => void;
}

/**
 * A sheet that follows the finger on the UI thread. The functions must stay the same ones: new ones would build the
 * gesture anew, in the midst of a drag.
 */
export function useSheetDrag({ tops, isLocked, onDragStart, onLockedRelease, onClose }: Options) {
  const top = useSharedValue(tops.closed);
  const place = useSharedValue<SheetPlace>('closed');
  const start = useSharedValue(0);
  const { closed, open, full } = tops;

  // The places change when the window turns or a high keyboard comes.
  useEffect(() => {
    top.value = { closed, open, full }[place.value];
  }, [closed, open, full, top, place]);

  const gesture = useMemo(() => {
    const tops = { closed, open, full };
    return Gesture.Pan()
      .maxPointers(1)
      .onStart(() => {
        start.value = top.value;
        if (!isLocked) scheduleOnRN(onDragStart);
      })
      .onUpdate(({ translationY }) => {
        if (!isLocked) top.value = start.value + translationY;
      })
      .onEnd(() => {
        if (isLocked) {
          scheduleOnRN(onLockedRelease);
          return;
        }
        const next = getPlaceOnRelease(top.value, tops);
        if (next === 'closed') {
          scheduleOnRN(onClose);
          return;
        }
        place.value = next;
        top.value = withSpring(tops[next], SPRING);
      });
  }, [closed, open, full, isLocked, onDragStart, onLockedRelease, onClose, top, place, start]);

  return {
    top,
    gesture,
    moveTo(next: SheetPlace) {
      place.value = next;
      top.value = withSpring(tops[next], SPRING);
    },
  };
}
