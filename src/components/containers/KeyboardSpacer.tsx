import { View } from 'react-native';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useKeyboardStore } from '@/stores/useKeyboardStore';

/** Lifts what stands above it over the keyboard. It expects the bottom inset to be free below it. */
export function KeyboardSpacer() {
  const { bottom } = useInsets();
  const keyboardHeight = useKeyboardStore((state) => state.keyboardHeight);
  return <View style={{ height: Math.max(keyboardHeight - bottom, 0) }} />;
}
