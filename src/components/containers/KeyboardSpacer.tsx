import { View } from 'react-native';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useKeyboardRoom } from '@/stores/useKeyboardStore';

/** Lifts what stands above it over the keyboard, and by the given spacing more. */
export function KeyboardSpacer({ topSpacing = 0 }) {
  const { bottom } = useInsets();
  const { covered } = useKeyboardRoom();
  return <View style={{ height: covered && Math.max(covered + topSpacing - bottom, 0) }} />;
}
