import type { ReactNode } from 'react';
import { useEffect } from 'react';
import { BrokenScreen } from '@/components/boundary/BrokenScreen';
import { ErrorBoundary } from '@/components/boundary/ErrorBoundary';
import { liveView } from '@/features/player/floatingViews';
import { backKey } from '@/platform/backKey';
import { PLAYERS, useCover } from '@/stores/useCoverStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';

function close() {
  void liveView.handleDismissView();
  return true;
}

function BrokenView({ onRetry }: { onRetry: () => void }) {
  useCover(PLAYERS, true);
  useEffect(() => backKey.addHandler(close), []);
  return <BrokenScreen onRetry={onRetry} onBack={close} />;
}

/** Around all that the live view is made of: when it breaks, the screens below it don't. */
export function LiveBoundary({ children }: { children: ReactNode }) {
  const opening = useLiveVisibleStore((state) => (state.isLiveVisible ? state.opening : undefined));
  return (
    <ErrorBoundary of={opening} fallback={(retry) => opening !== undefined && <BrokenView onRetry={retry} />}>
      {children}
    </ErrorBoundary>
  );
}
