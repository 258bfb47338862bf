import { create } from 'zustand';
import { keyboard } from '@/platform/keyboard';
import { useWindowSize, windowSize } from '@/platform/window';

interface KeyboardState {
  isKeyboardVisible: boolean;
  keyboardHeight: number;
}

/** The keyboard on the screen, as the system reports it. */
export const useKeyboardStore = create<KeyboardState>()(() => ({ isKeyboardVisible: false, keyboardHeight: 0 }));

/** The part of the keyboard's height by which the system makes the window lower, and the part that covers it. */
export function useKeyboardRoom() {
  const { height } = useWindowSize();
  const keyboardHeight = useKeyboardStore((state) => state.keyboardHeight);
  const taken = Math.min(windowSize.getScreen().height - height, keyboardHeight);
  return { taken, covered: keyboardHeight - taken };
}

keyboard.addShowListener((keyboardHeight) => useKeyboardStore.setState({ isKeyboardVisible: true, keyboardHeight }));
keyboard.addHideListener(() => useKeyboardStore.setState({ isKeyboardVisible: false, keyboardHeight: 0 }));
