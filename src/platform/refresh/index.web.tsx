import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import { followDrag } from '../browser/followDrag';
import type * as Refresh from './types';

/** The spinner lags behind the finger. */
const RESISTANCE = 0.5;

/** How far down the list is held while it refreshes, and has to be pulled for it. */
const REST = 64;

const SIZE = 40;

/** The toolkit's control does nothing in a page. This one holds the list, as that does, with a spinner above it. */
export const RefreshControl: Refresh.RefreshControl = ({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  color,
  backgroundColor,
  style,
  children,
}) => {
  const area = useRef<View>(null);
  const [pull, setPull] = useState(0);

  const canStart = useEffectEvent((list?: Element | null) => !refreshing && list?.scrollTop === 0);
  const end = useEffectEvent((distance: number) => {
    setPull(0);
    if (distance >= REST) onRefresh?.();
  });
  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    return followDrag(element, {
      axis: 'y',
      canStart: () => canStart(element.firstElementChild),
      onMove: (distance) => setPull(Math.max(0, distance * RESISTANCE)),
      onEnd: (distance) => end(distance * RESISTANCE),
    });
  }, []);

  const way = refreshing ? REST : Math.min(pull, 1.5 * REST);
  const place = {
    top: progressViewOffset - SIZE,
    opacity: Math.min(1, way / REST),
    transform: [{ translateY: way }, { rotate: `${4 * way}deg` }],
  };
  return (
    <View ref={area} style={[style, styles.area]}>
      {children}
      <Animated.View style={[styles.spinner, { backgroundColor }, place, pull === 0 && gliding]}>
        <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={color} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  /** With the list's own style the area would scroll, too, as far as the spinner reaches below it. */
  area: { overflowY: 'hidden' } as ViewStyle,
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 2px 8px #00000040',
    pointerEvents: 'none',
  },
});

const gliding: CSSTransitionProperties = { transitionProperty: ['transform', 'opacity'], transitionDuration: 200 };
