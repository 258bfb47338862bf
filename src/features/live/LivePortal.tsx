import { useEffect } from 'react';
import { lazyView } from '@/components/boundary/lazyView';
import { SCREEN_LOAD_DELAY } from '@/features/player/limits';
import { IsAndroid } from '@/platform/system';
import { useLiveVisibleState, useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { PlayerPreload } from './engines/PlayerPreload';

const LiveScreen = lazyView(() => import('./screens/LiveScreen').then((module) => module.LiveScreen));

/**
 * The place of the live view above the screens. Every opening gets a screen of its own. The screen's code comes after the
 * start, and is there when somebody first presses.
 */
export function LivePortal() {
  const isLiveVisible = useLiveVisibleState();
  const opening = useLiveVisibleStore((state) => state.opening);

  useEffect(() => {
    const load = () =>
      LiveScreen.preload().catch((error: unknown) => console.warn('live view', String(error)));
    const timer = setTimeout(load, SCREEN_LOAD_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      {IsAndroid && <PlayerPreload />}
      {isLiveVisible && <LiveScreen key={opening} />}
    </>
  );
}
