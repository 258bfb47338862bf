import { useState } from 'react';
import { useLater } from '@/hooks/useLater';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { keyboard } from '@/platform/keyboard';
import { CONTROLS_TIME } from '../limits';

/** Whether the controls over a player are shown. */
export function useShadowDim() {
  const [screenActive, setScreenActive] = useState(false);
  const later = useLater();

  const show = (isShown: boolean) => {
    setScreenActive(isShown);
    later(() => setScreenActive(false), CONTROLS_TIME);
  };

  const handlers = useStableHandlers({
    handleResetScreenActive: () => show(true),
    handleResetScreenDismiss: () => show(false),
    handleTouchScreenActive() {
      if (!screenActive) keyboard.dismiss();
      show(!screenActive);
    },
  });

  return { screenActive, ...handlers };
}
