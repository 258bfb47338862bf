import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { getKeyFocusProps } from '@/platform/focus';
import { hidden } from '@/platform/hidden';
import { useInert } from '@/platform/inert';
import { FADE_TIME, LOCK_TIME_ON_CONTROLS } from '../limits';

interface Props {
  isShown: boolean;
  onPress: PressableProps['onPress'];
  onLongPress: () => void;
  /** The keyboard has moved the focus to another control. */
  onKeyFocus: () => void;
  children: ReactNode;
}

/** Lays a player's controls over its picture, and takes touches while they are shown. */
export function ControlsLayer({ isShown, onPress, onLongPress, onKeyFocus, children }: Props) {
  const reach = useInert(!isShown);
  const opacity = useDerivedValue(() => withTiming(isShown ? 1 : 0, { duration: FADE_TIME }));
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value, display: opacity.value === 0 ? hidden.display : 'flex' }));
  return (
    <Animated.View {...reach} {...getKeyFocusProps(onKeyFocus)} style={[StyleSheet.absoluteFill, fade]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onPress}
        onLongPress={onLongPress}
        delayLongPress={LOCK_TIME_ON_CONTROLS}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Pressable>
    </Animated.View>
  );
}
