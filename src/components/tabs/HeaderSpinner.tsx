import { ActivityIndicator, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

const SIZE = 40;

/** How far down the spinner rests, and the header has to be pulled for it. */
const REST = 64;

/** The spinner lags behind the finger. */
const RESISTANCE = 0.5;

export const isPulledEnough = (distance: number) => distance * RESISTANCE >= REST;

interface HeaderSpinnerProps {
  /** How far the header is pulled down. */
  pull: SharedValue<number>;
  refreshing: boolean;
}

/** The refresh spinner of a header that lies over its lists, and would hide their own spinners. */
export function HeaderSpinner({ pull, refreshing }: HeaderSpinnerProps) {
  const place = useAnimatedStyle(() => {
    const way = Math.min(pull.value * RESISTANCE, 1.5 * REST);
    const shown = refreshing ? REST : way;
    return {
      opacity: withTiming(Math.min(1, shown / REST), { duration: way ? 0 : 200 }),
      transform: [{ translateY: withTiming(shown, { duration: way ? 0 : 200 }) }],
    };
  });
  return (
    <Animated.View style={[styles.spinner, place]}>
      <ActivityIndicator size="large" color="white" animating={refreshing} hidesWhenStopped={false} style={styles.wheel} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  spinner: {
    position: 'absolute',
    zIndex: 1,
    top: -SIZE,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000099',
    pointerEvents: 'none',
  },
  wheel: { transform: [{ scale: 0.8 }] },
});
