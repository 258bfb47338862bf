import { View } from 'react-native';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useKeyboardRoom } from '@/stores/useKeyboardStore';

/** Lifts what stands above it over the keyboard. */
export function KeyboardSpacer() {
  const { bottom } = useInsets();
  const { covered } = useKeyboardRoom();
  return <View style={{ height: Math.max(covered - bottom, 0) }} />;
}
