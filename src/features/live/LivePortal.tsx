import { lazy, Suspense, useEffect } from 'react';
import { RunAfterAppReady } from '@/hooks/RunAfterAppReady';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';

const loadLiveScreen = () => import('./view/LiveScreen').then(({ LiveScreen }) => ({ default: LiveScreen }));
const LiveScreen = lazy(loadLiveScreen);

/** The place of the live view above the screens. Every opening gets a screen of its own. */
export function LivePortal() {
  const isLiveVisible = useLiveVisibleStore((state) => state.isLiveVisible);
  const opening = useLiveVisibleStore((state) => state.opening);

  // The first stream that somebody opens must not wait for its player.
  useEffect(() => RunAfterAppReady(() => void loadLiveScreen()), []);

  if (!isLiveVisible) return null;
  return (
    <Suspense>
      <LiveScreen key={opening} />
    </Suspense>
  );
}
