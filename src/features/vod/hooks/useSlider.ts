import { useEffect, useMemo } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { measure, useAnimatedRef, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStableHandlers } from '@/hooks/useStableHandlers';

interface Options {
  value: number;
  maximumValue: number;
  thumbSize: number;
  onSlidingStart: () => void;
  onValueChange: (value: number) => void;
  onSlidingComplete: (value: number) => void;
}

/**
 * A track whose thumb goes where it is pressed and follows the finger from there. `progress`, from 0 to 1, runs ahead of
 * the value: it moves without waiting for anything to be drawn.
 */
export function useSlider({ value, maximumValue, thumbSize, ...options }: Options) {
  const track = useAnimatedRef<View>();
  const trackWidth = useSharedValue(0);
  const progress = useSharedValue(0);
  const isSliding = useSharedValue(false);

  useEffect(() => {
    if (!isSliding.value) progress.value = maximumValue > 0 ? Math.min(value / maximumValue, 1) : 0;
  }, [value, maximumValue, progress, isSliding]);

  const handlers = useStableHandlers({
    start(share: number) {
      options.onSlidingStart();
      options.onValueChange(share * maximumValue);
    },
    move: (share: number) => options.onValueChange(share * maximumValue),
    end: (share: number) => options.onSlidingComplete(share * maximumValue),
  });

  const gesture = useMemo(() => {
    const { start, move, end } = handlers;
    const toShare = (x: number) => {
      'worklet';
      return Math.max(0, Math.min((x - thumbSize / 2) / (trackWidth.value - thumbSize), 1));
    };
    return (
      Gesture.Pan()
        .maxPointers(1)
        // Starts before the floating player takes the movement for its own drag. At 0 a browser would start both.
        .minDistance(1)
        .onBegin(({ x }) => {
          // A track that has just appeared can be pressed before `onLayout` tells its width.
          trackWidth.value = measure(track)?.width ?? trackWidth.value;
          isSliding.value = true;
          progress.value = toShare(x);
          scheduleOnRN(start, progress.value);
        })
        .onUpdate(({ x }) => {
          const share = toShare(x);
          if (share === progress.value) return;
          progress.value = share;
          scheduleOnRN(move, share);
        })
        .onFinalize(() => {
          if (!isSliding.value) return;
          isSliding.value = false;
          scheduleOnRN(end, progress.value);
        })
    );
  }, [handlers, thumbSize, track, trackWidth, progress, isSliding]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    trackWidth.value = nativeEvent.layout.width;
  };

  return { gesture, track, onLayout, trackWidth, progress };
}
