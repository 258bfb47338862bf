import type { ReactElement } from 'react';
import { BrokenScreen } from '@/components/boundary/BrokenScreen';
import { ErrorBoundary } from '@/components/boundary/ErrorBoundary';

interface Screen {
  navigation: { canGoBack: () => boolean; goBack: () => void };
  children: ReactElement;
}

/** Around each screen of the stack: one that breaks leaves the others alone. */
export const screenLayout = ({ navigation, children }: Screen) => (
  <ErrorBoundary
    fallback={(retry) => (
      <BrokenScreen onRetry={retry} onBack={navigation.canGoBack() ? navigation.goBack : undefined} />
    )}
  >
    {children}
  </ErrorBoundary>
);

/** Around each tab, which the bar below leads away from. */
export const tabLayout = ({ children }: Pick<Screen, 'children'>) => (
  <ErrorBoundary fallback={(retry) => <BrokenScreen onRetry={retry} />}>{children}</ErrorBoundary>
);
