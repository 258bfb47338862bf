import { useEffect, useRef } from 'react';
import { orientationService } from '@/platform/orientation';
import type { Orientation } from '@/platform/orientation/types';
import { closePlayers } from '../closePlayers';
import { useBroadcastStore } from '../state/useBroadcastStore';

/** Two presses within this time, in milliseconds, turn the studio once. */
const GUARD_TIME = 500;

function lockToSide(orientation: Orientation | undefined) {
  if (orientation === 'LANDSCAPE-RIGHT') orientationService.lockToLandscapeRight();
  else orientationService.lockToLandscapeLeft();
}

/** Turns the studio at a press. On its side it follows the phone from one side to the other, and never upright. */
export function useStudioRotation() {
  const held = useRef<Orientation>(undefined);
  const guardedUntil = useRef(0);

  useEffect(
    () =>
      orientationService.addDeviceListener(async (orientation) => {
        if (useBroadcastStore.getState().initStudioLoading) return;
        held.current = orientation;
        const locked = await orientationService.getOrientation();
        const isOtherSide =
          (locked === 'LANDSCAPE-LEFT' && orientation === 'LANDSCAPE-RIGHT') ||
          (locked === 'LANDSCAPE-RIGHT' && orientation === 'LANDSCAPE-LEFT');
        if (isOtherSide && useBroadcastStore.getState().isHorizontalMode) lockToSide(orientation);
      }),
    [],
  );

  return () => {
    const { initStudioLoading, isHorizontalMode, setFadeIn, setIsHorizontalMode } = useBroadcastStore.getState();
    if (initStudioLoading || Date.now() < guardedUntil.current) return;
    guardedUntil.current = Date.now() + GUARD_TIME;
    setFadeIn(true);
    setIsHorizontalMode(!isHorizontalMode);
    if (isHorizontalMode) return orientationService.lockToPortrait();
    // A window on its side has no place for the mini player, which would sound unseen.
    closePlayers();
    lockToSide(held.current);
  };
}
