import { useEffect, useEffectEvent } from 'react';
import { liveView } from '@/features/player/floatingViews';
import { appState } from '@/platform/appState';
import { IsAndroid } from '@/platform/system';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';

/** Android goes on with the whole application in a small window, where only the picture has room. */
export function useLiveLeave(onChatTouch: () => void) {
  const leave = useEffectEvent(() => {
    useLiveMediaStore.getState().setIsViewChat(false);
    onChatTouch();
    liveView.handleEntryPlayerScreen();
  });

  useEffect(() => {
    if (!IsAndroid) return undefined;
    return appState.addListener((state) => {
      if (state !== 'active') leave();
    });
  }, []);
}
