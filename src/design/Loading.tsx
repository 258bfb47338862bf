import { useEffect } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { CSSAnimationProperties } from 'react-native-reanimated';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { useWindowSize } from '@/platform/window';
import { useWaitingWrites } from '@/stores/useWaitingWrites';

interface LoadingProps extends ViewProps {
  /** "full" lies over the whole window and dims it. */
  type?: 'default' | 'full';
}

/** The `zIndex` of "full": above all that stands beside it. */
export const FULL_LOADING_LAYER = 99999999;

/** A request that keeps the window covered for so many milliseconds may never be answered. */
const LONG_WAIT = 5000;

const countCovers = (change: number) => useWaitingWrites.setState(({ covers }) => ({ covers: covers + change }));

/** Two dots trade places and trade back. */
const move = (distance: number): CSSAnimationProperties => ({
  animationName: {
    '0%': { transform: [{ translateX: 0 }] },
    '50%': { transform: [{ translateX: distance }] },
    '100%': { transform: [{ translateX: 0 }] },
  },
  animationDuration: '2s',
  animationIterationCount: 'infinite',
  animationTimingFunction: cubicBezier(0, 0, 0.58, 1),
});
const toTheRight = move(16);
const toTheLeft = move(-16);

export function Loading({ type = 'default', style, ...rest }: LoadingProps) {
  const { width, height } = useWindowSize();

  useEffect(() => {
    if (type !== 'full') return undefined;
    let counted = 0;
    const timer = setTimeout(() => countCovers((counted = 1)), LONG_WAIT);
    return () => {
      clearTimeout(timer);
      countCovers(-counted);
    };
  }, [type]);

  return (
    <View {...rest} role="progressbar" style={[styles.box, style, type === 'full' && [styles.full, { width, height }]]}>
      <View style={styles.animation}>
        <Animated.View style={[styles.grey, toTheRight]} />
        <Animated.View style={[styles.lime, toTheLeft]} />
      </View>
    </View>
  );
}

const dot: ViewStyle = { position: 'absolute', top: 20, width: 8, height: 8, borderRadius: 4 };

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  full: { position: 'absolute', top: 0, left: 0, backgroundColor: '#00000076', zIndex: FULL_LOADING_LAYER },
  /** Drawn on a field of 48 by 48, shown at 80 by 80. */
  animation: { width: 48, height: 48, margin: 16, transform: [{ scale: 80 / 48 }] },
  grey: { ...dot, left: 12, backgroundColor: '#464a53' },
  lime: { ...dot, left: 28, backgroundColor: '#d1ff00' },
});
