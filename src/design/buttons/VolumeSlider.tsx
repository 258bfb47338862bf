import type { GestureResponderEvent } from 'react-native';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTheme } from '@/design/useTheme';
import type { VolumeSize } from './ButtonVol';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';

const buttonVolHoverWidth = 142;
const maxWidthProgress = 80;
const dotSize = 8;

const AnimatedPressArea = Animated.createAnimatedComponent(PressArea);

/** The width of the closed pill. */
const getWidthButton = (size: VolumeSize) => (size === '32' ? 40 : 44);

interface VolumeSliderProps extends PressAreaProps {
  size: VolumeSize;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/** A pill that a press springs open to a short track. The dot at its start means no sound. */
export function VolumeSlider({ size, isOn, onChange, onPress, style, children, ...rest }: VolumeSliderProps) {
  const { theme } = useTheme();
  const closedWidth = getWidthButton(size);
  const widthSlider = useSharedValue(closedWidth);
  const dotProgress = useSharedValue(0);
  const dotProgressPrev = useSharedValue(0);

  const pill = useAnimatedStyle(() => ({ width: widthSlider.value }));
  const opacity = useAnimatedStyle(() => ({
    opacity: interpolate(widthSlider.value, [closedWidth, buttonVolHoverWidth], [0, 1]),
  }));
  const fill = useAnimatedStyle(() => ({ width: dotProgress.value }));
  const dot = useAnimatedStyle(() => ({ left: dotProgress.value }));

  const press = (event: GestureResponderEvent) => {
    onPress?.(event);
    widthSlider.value = withSpring(widthSlider.value === closedWidth ? buttonVolHoverWidth : closedWidth);
  };

  const drag = Gesture.Pan()
    .hitSlop(10)
    .onStart(() => {
      dotProgressPrev.value = dotProgress.value;
    })
    .onUpdate(({ translationX }) => {
      const newPositionDot = translationX + dotProgressPrev.value;
      if (newPositionDot > 0 !== isOn) scheduleOnRN(onChange, newPositionDot > 0);
      dotProgress.value = Math.min(Math.max(newPositionDot, 0), maxWidthProgress - dotSize / 2);
    });

  const white = { backgroundColor: theme['fill/fillFixedLight'] };
  return (
    <AnimatedPressArea {...rest} onPress={press} style={[style, pill]}>
      <>
        {children}
        <Animated.View style={[styles.bar, { left: closedWidth }, white, fill, opacity]} />
        <Animated.View
          style={[styles.bar, styles.track, { left: closedWidth, backgroundColor: theme['grey/alpha/lightAlpha10'] }]}
        >
          <GestureDetector gesture={drag}>
            {/* Keeps the end of a drag from pressing the pill. */}
            <AnimatedPressArea style={[styles.dot, white, dot, opacity]} />
          </GestureDetector>
        </Animated.View>
      </>
    </AnimatedPressArea>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', height: 3, borderRadius: 2 },
  track: { width: maxWidthProgress },
  dot: { position: 'absolute', top: -2.5, width: dotSize, height: dotSize, borderRadius: dotSize / 2 },
});
