import { useEffect, useEffectEvent, useRef } from 'react';
import { hasOpenSheet } from '@/components/sheets/openSheets';
import { appState } from '@/platform/appState';
import { hasOwnWindow } from '@/platform/appState/ownWindow';
import { IsAndroid } from '@/platform/system';
import type { FloatingView } from './state/createFloatingView';

/**
 * When somebody leaves the application, Android may go on with it in a small window with room for the picture alone, so
 * the player expands. If a screen's sheet was open, it is the mini player again afterwards: the sheet would otherwise
 * seem to belong to the player.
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
    return appState.addListener((state) => {
      if (state === 'active') comeBack();
      else if (state === 'background' && !hasOwnWindow()) leave();
    });
  }, []);
}
