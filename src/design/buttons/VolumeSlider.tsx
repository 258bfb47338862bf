import type { GestureResponderEvent } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTheme } from '@/design/useTheme';
import { hidden } from '@/platform/hidden';
import type { VolumeSize } from './ButtonVol';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';

const buttonVolHoverWidth = 142;
const maxWidthProgress = 80;
const dotSize = 8;
/** How far around the dot a finger takes hold of it. */
const GRIP = 10;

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
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(widthSlider.value, [closedWidth, buttonVolHoverWidth], [0, 1]),
    // The grip reaches into the closed pill, and would take presses from it.
    display: widthSlider.value === closedWidth ? hidden.display : 'flex',
  }));
  const fill = useAnimatedStyle(() => ({ width: dotProgress.value }));
  const dot = useAnimatedStyle(() => ({ left: dotProgress.value - GRIP }));

  const press = (event: GestureResponderEvent) => {
    onPress?.(event);
    widthSlider.value = withSpring(widthSlider.value === closedWidth ? buttonVolHoverWidth : closedWidth);
  };

  const drag = Gesture.Pan()
    .minDistance(1)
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
        <Animated.View style={[styles.bar, { left: closedWidth }, white, fill, fade]} />
        <Animated.View
          style={[styles.bar, styles.track, { left: closedWidth, backgroundColor: theme['grey/alpha/lightAlpha10'] }]}
        >
          <GestureDetector gesture={drag}>
            {/* Keeps the end of a drag from pressing the pill. */}
            <AnimatedPressArea style={[styles.grip, dot, fade]}>
              <View style={[styles.dot, white]} />
            </AnimatedPressArea>
          </GestureDetector>
        </Animated.View>
      </>
    </AnimatedPressArea>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', height: 3, borderRadius: 2 },
  track: { width: maxWidthProgress },
  grip: { position: 'absolute', top: -2.5 - GRIP, padding: GRIP },
  dot: { width: dotSize, height: dotSize, borderRadius: dotSize / 2 },
});
