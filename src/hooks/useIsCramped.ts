import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { useKeyboardStore } from '@/stores/useKeyboardStore';

/** The keyboard of a phone on its side leaves room for the field alone, so what stands around it has to go. */
export function useIsCramped(): boolean {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const isKeyboardUp = useKeyboardStore(({ keyboardHeight }) => keyboardHeight > 0);
  return horizontalMode && isKeyboardUp;
}
