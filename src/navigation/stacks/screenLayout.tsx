import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrokenScreen } from '@/components/boundary/BrokenScreen';
import { ErrorBoundary } from '@/components/boundary/ErrorBoundary';
import { useInert } from '@/platform/inert';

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

/** Keeps keys and screen readers out of the hidden tabs, which stay mounted behind the chosen one. */
function ChosenReach({ children }: Pick<Screen, 'children'>) {
  const reach = useInert(!useIsFocused());
  return (
    <View {...reach} style={styles.tab}>
      {children}
    </View>
  );
}

/** Stands around each tab. A broken one needs no way back, since the tab bar leads to the others. */
export const tabLayout = ({ children }: Pick<Screen, 'children'>) => (
  <ChosenReach>
    <ErrorBoundary fallback={(retry) => <BrokenScreen onRetry={retry} />}>{children}</ErrorBoundary>
  </ChosenReach>
);

const styles = StyleSheet.create({ tab: { flex: 1 } });
