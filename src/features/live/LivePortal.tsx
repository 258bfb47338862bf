import type { ComponentType } from 'react';
import { useEffect, useState } from 'react';
import { IsAndroid } from '@/platform/system';
import { useLiveVisibleState, useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { PlayerPreload } from './player/PlayerPreload';

/** After the first pictures. */
const LOAD_DELAY = 1000;

/**
 * The place of the live view above the screens. Every opening gets a screen of its own. The screen's code comes after the
 * start, and is there when somebody first presses; `lazy` would hold that opening back for a moment all the same.
 */
export function LivePortal() {
  const isLiveVisible = useLiveVisibleState();
  const opening = useLiveVisibleStore((state) => state.opening);
  const [LiveScreen, setLiveScreen] = useState<ComponentType>();

  // In a browser without a network the code may not come. Each opening asks for it again.
  useEffect(() => {
    if (LiveScreen) return undefined;
    const load = () =>
      import('./view/LiveScreen').then(
        (module) => setLiveScreen(() => module.LiveScreen),
        (error: unknown) => console.warn('live view', String(error)),
      );
    const timer = setTimeout(load, isLiveVisible ? 0 : LOAD_DELAY);
    return () => clearTimeout(timer);
  }, [LiveScreen, isLiveVisible, opening]);

  return (
    <>
      {IsAndroid && <PlayerPreload />}
      {isLiveVisible && LiveScreen && <LiveScreen key={opening} />}
    </>
  );
}
