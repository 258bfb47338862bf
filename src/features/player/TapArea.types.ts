import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';

export interface TapAreaProps extends Pick<ViewProps, 'style' | 'onLayout'> {
  /** A tap anywhere within, on whatever else it presses too. */
  onTap: () => void;
  /** A drag, also one that scrolls what lies within. It may be told several times. */
  onDrag?: () => void;
  children: ReactNode;
}
