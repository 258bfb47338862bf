import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import { useInert } from '@/platform/inert';

export const FOLD_TIME = 300;

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/** As high as what it holds while it is open, and gone to keys and screen readers while it is not. */
export function Fold({ isOpen, children }: Props) {
  const reach = useInert(!isOpen);
  const [height, setHeight] = useState<number>();
  return (
    <Animated.View
      {...reach}
      style={[styles.fold, height !== undefined && transition, { height: isOpen ? height : 0, opacity: isOpen ? 1 : 0 }]}
    >
      <View style={styles.whole} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const transition: CSSTransitionProperties = {
  transitionProperty: ['height', 'opacity'],
  transitionDuration: FOLD_TIME,
};

const styles = StyleSheet.create({
  fold: { overflow: 'hidden' },
  /** The content, which has its full height however little of it shows. */
  whole: { position: 'absolute', top: 0, left: 0, right: 0 },
});
