import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface TapAreaProps {
  /** A tap anywhere within, on whatever else it presses too. */
  onTap: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
