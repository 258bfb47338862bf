import { create } from 'zustand';
import { keyboard } from '@/platform/keyboard';
import { useWindowSize, windowSize } from '@/platform/window';

interface KeyboardState {
  isKeyboardVisible: boolean;
  keyboardHeight: number;
}

/** The keyboard on the screen, as the system reports it. */
export const useKeyboardStore = create<KeyboardState>()(() => ({ isKeyboardVisible: false, keyboardHeight: 0 }));

/** Some systems shrink the window for the keyboard, wholly or in part. What is left of it covers the window. */
export function useKeyboardRoom() {
  const { height } = useWindowSize();
  const keyboardHeight = useKeyboardStore((state) => state.keyboardHeight);
  const taken = Math.min(windowSize.getScreen().height - height, keyboardHeight);
  return { taken, covered: keyboardHeight - taken };
}

keyboard.addShowListener((keyboardHeight) => useKeyboardStore.setState({ isKeyboardVisible: true, keyboardHeight }));
keyboard.addHideListener(() => useKeyboardStore.setState({ isKeyboardVisible: false, keyboardHeight: 0 }));
