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

/** The tabs lie one behind the other, and all that were opened stay there. */
function ChosenReach({ children }: Pick<Screen, 'children'>) {
  const reach = useInert(!useIsFocused());
  return (
    <View {...reach} style={styles.tab}>
      {children}
    </View>
  );
}

/** Around each tab, which the bar below leads away from. */
export const tabLayout = ({ children }: Pick<Screen, 'children'>) => (
  <ChosenReach>
    <ErrorBoundary fallback={(retry) => <BrokenScreen onRetry={retry} />}>{children}</ErrorBoundary>
  </ChosenReach>
);

const styles = StyleSheet.create({ tab: { flex: 1 } });
