import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import type { Insets, InsetsProvider as Provider } from './types';

export { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Known before anything is laid out. */
export const initialInsets: Insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0, left: 0, right: 0 };

export const InsetsProvider: Provider = ({ children }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);
