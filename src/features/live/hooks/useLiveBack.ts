import { useEffect, useEffectEvent } from 'react';
import { liveView } from '@/features/player/floatingViews';
import type { usePlayerControls } from '@/features/player/usePlayerControls';
import { backKey } from '@/platform/backKey';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import { usePipStore } from '@/stores/usePipStore';

interface Options {
  controls: ReturnType<typeof usePlayerControls>;
  isEmoticonKeyboard: boolean;
  /** Puts away the keyboard or the emoticons. */
  onChatTouch: () => void;
}

/** The back key takes the live view one step down, from full screen to the mini player; then it is the page's again. */
export function useLiveBack({ controls, isEmoticonKeyboard, onChatTouch }: Options) {
  const { screenActive, handlePIPModePlayerScreen } = controls;

  const goBack = useEffectEvent(() => {
    const { isScreenLock, isFullScreen } = useLiveMediaStore.getState();
    if (!usePipStore.getState().isCustomPip) return false;
    if (isEmoticonKeyboard) onChatTouch();
    else if (isScreenLock) return true;
    else if (isFullScreen) void liveView.handOver(handlePIPModePlayerScreen);
    else if (liveView.isMiniAtRest() && !screenActive) return false;
    else handlePIPModePlayerScreen();
    return true;
  });

  useEffect(() => backKey.addHandler(() => goBack()), []);
}
