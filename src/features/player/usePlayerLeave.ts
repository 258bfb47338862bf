import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/appState';
import { IsAndroid } from '@/platform/system';
import type { FloatingView } from './state/createFloatingView';

/** Android goes on with the whole application in a small window, where only the picture has room. */
export function usePlayerLeave(view: FloatingView, onChatTouch?: () => void) {
  const leave = useEffectEvent(() => {
    view.useMedia.getState().setIsViewChat(false);
    onChatTouch?.();
    view.handleEntryPlayerScreen();
  });

  useEffect(() => {
    if (!IsAndroid) return undefined;
    return appState.addListener((state) => {
      if (state !== 'active') leave();
    });
  }, []);
}
