import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedStyle, withTiming } from 'react-native-reanimated';

/** A row of a header at `top`, above the content, that moves up by `shift` to hide. */
export const useHeaderStyle = (isHidden: SharedValue<boolean>, top: number, shift: number) =>
  useAnimatedStyle(() => ({
    position: 'absolute',
    top,
    left: 0,
    right: 0,
    zIndex: 1,
    transform: [{ translateY: withTiming(isHidden.value ? -shift : 0) }],
  }));

/** The content below a header, which takes the place that the header leaves. */
export const useContentStyle = (isHidden: SharedValue<boolean>, shift: number) =>
  useAnimatedStyle(() => ({ transform: [{ translateY: withTiming(isHidden.value ? -shift : 0) }] }));
