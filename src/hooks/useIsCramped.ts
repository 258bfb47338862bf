import { isComputerWindow, useWindowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { useKeyboardStore } from '@/stores/useKeyboardStore';

/** With less room than this, only the field is shown. The browser of a phone on its side leaves less above its keyboard. */
export const LOW_WINDOW = 240;

/** A phone's browser tells nobody how high its keyboard is, but makes the window lower. */
export function useIsBrowserCramped(): boolean {
  const { height } = useWindowSize();
  const isTyping = useKeyboardStore(({ isKeyboardVisible }) => isKeyboardVisible);
  return isComputerWindow && isTyping && height < LOW_WINDOW;
}

/** The keyboard of a phone on its side leaves room for the field alone, so what stands around it has to go. */
export function useIsCramped(): boolean {
  const isBrowserCramped = useIsBrowserCramped();
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const isKeyboardUp = useKeyboardStore(({ keyboardHeight }) => keyboardHeight > 0);
  return isBrowserCramped || (horizontalMode && isKeyboardUp);
}
