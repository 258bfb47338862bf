import type { ComponentType } from 'react';
import { useEffect, useState } from 'react';
import { RunAfterAppReady } from '@/hooks/RunAfterAppReady';
import { IsAndroid } from '@/platform/system';
import { useLiveVisibleState, useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { PlayerPreload } from './player/PlayerPreload';

/**
 * The place of the live view above the screens. Every opening gets a screen of its own. The screen's code comes after the
 * start, and is there when somebody first presses; `lazy` would hold that opening back for a moment all the same.
 */
export function LivePortal() {
  const isLiveVisible = useLiveVisibleState();
  const opening = useLiveVisibleStore((state) => state.opening);
  const [LiveScreen, setLiveScreen] = useState<ComponentType>();
  const isMissing = isLiveVisible && !LiveScreen;

  useEffect(() => {
    const load = async () => {
      const module = await import('./view/LiveScreen');
      setLiveScreen(() => module.LiveScreen);
    };
    if (isMissing) void load();
    else RunAfterAppReady(load);
  }, [isMissing]);

  return (
    <>
      {IsAndroid && <PlayerPreload />}
      {isLiveVisible && LiveScreen && <LiveScreen key={opening} />}
    </>
  );
}
