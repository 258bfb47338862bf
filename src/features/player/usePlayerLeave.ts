import { useEffect, useEffectEvent, useRef } from 'react';
import { hasOpenSheet } from '@/components/sheets/openSheets';
import { appState } from '@/platform/appState';
import { IsAndroid } from '@/platform/system';
import type { FloatingView } from './state/createFloatingView';

/**
 * Android goes on with the whole application in a small window, where only the picture has room. The player comes back at
 * its full size, unless a sheet of the screens is open, which would seem to speak of what plays.
 */
export function usePlayerLeave(view: FloatingView, onChatTouch?: () => void) {
  const wasBelowSheet = useRef(false);

  const leave = useEffectEvent(() => {
    wasBelowSheet.current ||= view.isMiniAtRest() && hasOpenSheet();
    view.useMedia.getState().setIsViewChat(false);
    onChatTouch?.();
    view.handleEntryPlayerScreen();
  });
  const comeBack = useEffectEvent(() => {
    if (wasBelowSheet.current && hasOpenSheet()) view.handlePIPModePlayerScreen();
    wasBelowSheet.current = false;
  });

  useEffect(() => {
    if (!IsAndroid) return undefined;
    return appState.addListener((state) => (state === 'active' ? comeBack() : leave()));
  }, []);
}
