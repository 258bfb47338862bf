import { useEffect, useRef } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { BroadcastModule } from '@/native/BroadcastModule';
import { orientationService } from '@/platform/orientation';
import type { OrientationLock } from '@/platform/orientation/types';
import { IsAndroid } from '@/platform/system';
import { useBroadcastStore } from '../state/useBroadcastStore';

const FADE_TIME = 1000;

/** How long to wait for the preview's new layout. It never comes in a window that keeps its size. */
const LONGEST_TURN = 1000;

/** Covers the studio in black while it turns, until the preview stands in its new layout; then it fades in. */
export function useStudioTurn() {
  const useFadeIn = useBroadcastStore((state) => state.useFadeIn);
  const opacity = useSharedValue(1);
  const locked = useRef<OrientationLock>('PORTRAIT');
  const onTurned = useRef<() => void>(undefined);

  useEffect(
    () =>
      orientationService.addLockListener((orientation) => {
        locked.current = orientation;
        if (IsAndroid) BroadcastModule?.changeSystemBarByOrientation?.(orientation);
      }),
    [],
  );

  useEffect(() => {
    if (!useFadeIn) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const fadeIn = () => {
      clearTimeout(timer);
      onTurned.current = undefined;
      BroadcastModule?.lockOrientation?.(locked.current);
      opacity.value = withTiming(0, { duration: FADE_TIME });
      timer = setTimeout(() => useBroadcastStore.getState().setFadeIn(false), FADE_TIME);
    };
    onTurned.current = fadeIn;
    timer = setTimeout(fadeIn, LONGEST_TURN);
    return () => {
      clearTimeout(timer);
      onTurned.current = undefined;
      opacity.value = 1;
    };
  }, [useFadeIn, opacity]);

  return { useFadeIn, opacity, onPreviewLayout: () => onTurned.current?.() };
}
