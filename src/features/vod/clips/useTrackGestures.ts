import { useCallback, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { ReduceMotion, useFrameCallback, useSharedValue, withDecay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { ClipRange, Grip } from './clipRange';
import { moveRange } from './clipRange';

/** The width of a handle. It stands outside of the range, for which the film leaves room at both ends. */
export const HANDLE = 16;

/** A finger takes hold of a handle from so far away, outwards and inwards. */
const REACH = { outwards: HANDLE + 16, inwards: 6 };

/** Within EDGE of the track's ends a drag scrolls the film, in each frame by EDGE_SPEED of the way beyond. */
const EDGE = 28;
const EDGE_SPEED = 0.25;

interface Options {
  duration: number;
  trackWidth: number;
  pixelsPerSecond: number;
  range: SharedValue<ClipRange>;
  /** How far the film is pulled to the left. */
  scroll: SharedValue<number>;
  onMove: (range: ClipRange, grip: Grip) => void;
}

/** One finger, or a mouse, moves the ends of the range, the whole range, or the film beneath it. */
export function useTrackGestures({ duration, trackWidth, pixelsPerSecond, range, scroll, onMove }: Options) {
  const grip = useSharedValue<Grip | undefined>(undefined);
  const finger = useSharedValue(0);
  const origin = useSharedValue({ place: 0, range: { start: 0, end: 0 } });
  const lastScroll = Math.max(0, duration * pixelsPerSecond + 2 * HANDLE - trackWidth);

  const rules = useMemo(() => {
    const limitScroll = (way: number) => {
      'worklet';
      return Math.max(0, Math.min(way, lastScroll));
    };
    /** Where on the film a point of the track is. */
    const toPlace = (x: number) => {
      'worklet';
      return x + scroll.value - HANDLE;
    };
    const chooseGrip = (place: number): Grip => {
      'worklet';
      const start = place - range.value.start * pixelsPerSecond;
      const end = range.value.end * pixelsPerSecond - place;
      if (start < -REACH.outwards || end < -REACH.outwards) return 'film';
      if (start < REACH.inwards) return 'start';
      return end < REACH.inwards ? 'end' : 'range';
    };
    const move = (next: ClipRange, held: Grip) => {
      'worklet';
      if (next.start === range.value.start && next.end === range.value.end) return;
      range.value = next;
      scheduleOnRN(onMove, next, held);
    };
    /** Moves the range to the finger. Returns whether it got there, and wasn't stopped by one of its limits. */
    const follow = () => {
      'worklet';
      const held = grip.value;
      if (!held || held === 'film') return false;
      const way = (toPlace(finger.value) - origin.value.place) / pixelsPerSecond;
      const next = moveRange(origin.value.range, held, way, duration);
      move(next, held);
      const end = held === 'start' ? 'start' : 'end';
      return Math.abs(next[end] - origin.value.range[end] - way) < 1;
    };
    return { limitScroll, toPlace, chooseGrip, move, follow };
  }, [duration, pixelsPerSecond, lastScroll, range, scroll, grip, finger, origin, onMove]);

  const followEdge = useCallback(() => {
    'worklet';
    const beyond = Math.min(0, finger.value - EDGE) + Math.max(0, finger.value - trackWidth + EDGE);
    if (beyond !== 0 && rules.follow()) scroll.value = rules.limitScroll(scroll.value + beyond * EDGE_SPEED);
  }, [rules, finger, scroll, trackWidth]);
  const edge = useFrameCallback(followEdge, false);

  return useMemo(() => {
    const { limitScroll, toPlace, chooseGrip, move, follow } = rules;
    const watchEdge = (isActive: boolean) => edge.setActive(isActive);

    const pan = Gesture.Pan()
      .maxPointers(1)
      // Drags upwards and downwards scroll the sheet.
      .activeOffsetX([-3, 3])
      .failOffsetY([-12, 12])
      .onBegin(({ x }) => {
        scroll.value = limitScroll(scroll.value);
        finger.value = x;
        origin.value = { place: toPlace(x), range: range.value };
        grip.value = chooseGrip(toPlace(x));
      })
      .onStart(() => {
        if (grip.value !== 'film') scheduleOnRN(watchEdge, true);
      })
      .onUpdate(({ x }) => {
        // The dragged handle stays within the visible track.
        finger.value = Math.max(HANDLE / 2, Math.min(x, trackWidth - HANDLE / 2));
        if (grip.value === 'film') scroll.value = limitScroll(origin.value.place - x + HANDLE);
        else follow();
      })
      .onEnd(({ velocityX }) => {
        if (grip.value !== 'film') return;
        // What is flicked rolls on a phone without animations, too.
        scroll.value = withDecay({
          velocity: -velocityX,
          clamp: [0, lastScroll],
          reduceMotion: ReduceMotion.Never,
        });
      })
      .onFinalize(() => {
        grip.value = undefined;
        scheduleOnRN(watchEdge, false);
      });

    // A tap far away from the range brings the range there.
    const tap = Gesture.Tap().onEnd(({ x }) => {
      const place = toPlace(x);
      if (chooseGrip(place) !== 'film') return;
      const way = place / pixelsPerSecond - range.value.start;
      move(moveRange(range.value, 'range', way, duration), 'range');
      scroll.value = withTiming(limitScroll(scroll.value));
    });

    return Gesture.Race(pan, tap);
  }, [rules, edge, duration, pixelsPerSecond, lastScroll, range, scroll, grip, finger, origin, trackWidth]);
}
