import { View } from 'react-native';
import { useWindowSize, windowSize } from '@/platform/window';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useKeyboardStore } from '@/stores/useKeyboardStore';

/**
 * Lifts what stands above it over the keyboard. Where the system already gives the keyboard a part of the window, only
 * the rest of it is missing.
 */
export function KeyboardSpacer() {
  const { height } = useWindowSize();
  const { bottom } = useInsets();
  const keyboardHeight = useKeyboardStore((state) => state.keyboardHeight);
  const taken = windowSize.getScreen().height - height;
  return <View style={{ height: Math.max(keyboardHeight - taken - bottom, 0) }} />;
}
