import { useEffect } from 'react';
import type { lazyView } from '@/components/boundary/lazyView';
import { preloadVideo } from '@/platform/video';
import { SCREEN_LOAD_DELAY } from './limits';
import type { FloatingView } from './state/createFloatingView';

interface Props {
  view: FloatingView;
  Screen: ReturnType<typeof lazyView>;
}

/**
 * The place of a floating view above the screens. Every opening gets a screen of its own. The screen's code comes after
 * the start, and is there when somebody first presses.
 */
export function PlayerPortal({ view, Screen }: Props) {
  const opening = view.useOpening();

  useEffect(() => {
    const load = () =>
      Promise.all([Screen.preload(), preloadVideo()]).catch((error: unknown) => console.warn('floating view', String(error)));
    const timer = setTimeout(load, SCREEN_LOAD_DELAY);
    return () => clearTimeout(timer);
  }, [Screen]);

  return opening !== undefined && <Screen key={opening} />;
}
