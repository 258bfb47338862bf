import { useEffect, useMemo } from 'react';
import { useShadowDim } from './useShadowDim';
import type { FloatingView } from './view/createFloatingView';

/**
 * What taps on a floating player do: they show and hide its controls, and bring the mini player back to its full size.
 * The view's screen calls it for as long as it is mounted.
 */
export function usePlayerControls(view: FloatingView) {
  const { screenActive, handleTouchScreenActive, handleResetScreenActive, handleResetScreenDismiss } = useShadowDim();

  useEffect(() => view.mount(), [view]);

  const actions = useMemo(
    () => ({
      handleResetScreenActive,
      handleResetScreenDismiss,
      handlePIPModePlayerScreen() {
        handleResetScreenDismiss();
        view.handlePIPModePlayerScreen();
      },
      handleScreenLock() {
        handleResetScreenActive();
        const { isScreenLock, setIsScreenLock } = view.useMedia.getState();
        setIsScreenLock(!isScreenLock);
      },
    }),
    [view, handleResetScreenActive, handleResetScreenDismiss],
  );

  const handleTouchPlayerScreen = () => {
    if (view.snapPoint.value === 0) handleTouchScreenActive();
    view.handleEntryPlayerScreen();
  };

  return { ...actions, screenActive, handleTouchPlayerScreen };
}

export type PlayerControls = ReturnType<typeof usePlayerControls>;
