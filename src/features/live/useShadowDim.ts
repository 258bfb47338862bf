import { useCallback, useEffect, useRef, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** How long a player's controls stay after the last touch. */
const SHOWN_TIME = 5000;

/** Whether the controls over a player are shown. */
export function useShadowDim() {
  const [screenActive, setScreenActive] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const show = useCallback((isShown: boolean) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setScreenActive(false), SHOWN_TIME);
    setScreenActive(isShown);
  }, []);

  const handleResetScreenActive = useCallback(() => show(true), [show]);
  const handleResetScreenDismiss = useCallback(() => show(false), [show]);
  const handleTouchScreenActive = useCallback(() => {
    if (!screenActive) keyboard.dismiss();
    show(!screenActive);
  }, [screenActive, show]);

  return { screenActive, handleTouchScreenActive, handleResetScreenActive, handleResetScreenDismiss };
}
