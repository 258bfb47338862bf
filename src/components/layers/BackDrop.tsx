import type { ColorValue } from 'react-native';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Outside } from './Outside';

interface Props {
  /** 0 while the layer is closed, 1 while it is open. */
  progress: SharedValue<number>;
  backDropColor?: ColorValue;
  close: () => void;
}

/** Covers the screen beneath an open layer. A press on it closes the layer. */
export function BackDrop({ progress, backDropColor = 'transparent', close }: Props) {
  const fade = useAnimatedStyle(() => ({
    opacity: progress.value / 2,
    display: progress.value === 0 ? 'none' : 'flex',
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backDropColor }, fade]}>
      <Outside onPress={close} />
    </Animated.View>
  );
}
