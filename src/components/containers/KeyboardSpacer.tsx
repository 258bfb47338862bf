import { View } from 'react-native';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useKeyboardStore } from '@/stores/useKeyboardStore';

/** Lifts what stands above it over the keyboard. It stands itself above the room that is left for the bar below. */
export function KeyboardSpacer() {
  const { bottom } = useInsets();
  const keyboardHeight = useKeyboardStore((state) => state.keyboardHeight);
  return <View style={{ height: Math.max(keyboardHeight - bottom, 0) }} />;
}
