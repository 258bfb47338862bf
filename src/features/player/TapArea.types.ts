import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface TapAreaProps {
  /** A tap anywhere within, on whatever else it presses too. */
  onTap: () => void;
  /** A drag, also one that scrolls what lies within. It may be told several times. */
  onDrag?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
