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
 * Draws a floating view above the screens. Every opening mounts a new screen. Its code is loaded soon after the
 * application's start, so that the first press needn't wait for it.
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
