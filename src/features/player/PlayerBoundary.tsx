import type { ReactNode } from 'react';
import { useLayoutEffect } from 'react';
import { BrokenScreen } from '@/components/boundary/BrokenScreen';
import { ErrorBoundary } from '@/components/boundary/ErrorBoundary';
import { useOpenSheet } from '@/components/sheets/useOpenSheet';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { backKey } from '@/platform/backKey';
import { PLAYERS, useCover } from '@/stores/useCoverStore';
import type { FloatingView } from './state/createFloatingView';

function BrokenView({ view, onRetry }: { view: FloatingView; onRetry: () => void }) {
  const { close, retry } = useStableHandlers({
    retry() {
      view.startOver();
      onRetry();
    },
    close() {
      void view.handleDismissView();
      return true;
    },
  });
  useCover(PLAYERS, true);
  useOpenSheet(true, close);
  // The key may come as soon as the screen is seen.
  useLayoutEffect(() => backKey.addHandler(close), [close]);
  return <BrokenScreen onRetry={retry} onBack={close} />;
}

/** Around all that a floating view is made of: when it breaks, the screens below it don't. */
export function PlayerBoundary({ view, children }: { view: FloatingView; children: ReactNode }) {
  const opening = view.useOpening();
  return (
    <ErrorBoundary
      of={opening}
      fallback={(retry) => opening !== undefined && <BrokenView view={view} onRetry={retry} />}
    >
      {children}
    </ErrorBoundary>
  );
}
