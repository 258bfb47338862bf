import { useEffect } from 'react';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useShadowDim } from './hooks/useShadowDim';
import type { FloatingView } from './state/createFloatingView';

/**
 * What taps on a floating player do: they show and hide its controls, and bring the mini player back to its full size.
 * The view's screen calls it for as long as it is mounted.
 */
export function usePlayerControls(view: FloatingView) {
  const { handleTouchScreenActive, ...dim } = useShadowDim();

  useEffect(() => view.mount(), [view]);

  const handlers = useStableHandlers({
    /** Does nothing in the mini player, which has no room for the button that unlocks it. */
    handleScreenLock() {
      if (view.snapPoint.value === 1) return;
      dim.handleResetScreenActive();
      const { isScreenLock, setIsScreenLock } = view.useMedia.getState();
      setIsScreenLock(!isScreenLock);
    },
    handleTouchPlayerScreen() {
      if (view.snapPoint.value === 0) handleTouchScreenActive();
      view.handleEntryPlayerScreen();
    },
  });

  return { ...dim, ...handlers, handlePIPModePlayerScreen: view.handlePIPModePlayerScreen };
}
