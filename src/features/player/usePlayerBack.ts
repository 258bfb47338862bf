import { useEffect, useEffectEvent } from 'react';
import { backKey } from '@/platform/backKey';
import { usePipStore } from '@/stores/usePipStore';
import type { FloatingView } from './state/createFloatingView';

interface Options {
  view: FloatingView;
  isEmoticonKeyboard?: boolean;
  /** Puts away the keyboard or the emoticons. */
  onChatTouch?: () => void;
  /** Takes the view one step down, such as to the mini player. False if there is none: the screen then gets the key. */
  stepDown: () => boolean;
}

/** What the back key does while a floating view is open. A locked screen swallows it. */
export function usePlayerBack({ view, isEmoticonKeyboard, onChatTouch, stepDown }: Options) {
  const goBack = useEffectEvent(() => {
    if (!usePipStore.getState().isCustomPip) return false;
    if (isEmoticonKeyboard) onChatTouch?.();
    else if (!view.useMedia.getState().isScreenLock) return stepDown();
    return true;
  });

  useEffect(() => backKey.addHandler(() => goBack()), []);
}
