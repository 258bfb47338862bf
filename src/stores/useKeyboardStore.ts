import { create } from 'zustand';
import { keyboard } from '@/platform/keyboard';

interface KeyboardState {
  isKeyboardVisible: boolean;
  keyboardHeight: number;
}

/** The keyboard on the screen, as the system reports it. */
export const useKeyboardStore = create<KeyboardState>()(() => ({ isKeyboardVisible: false, keyboardHeight: 0 }));

keyboard.addShowListener((keyboardHeight) => useKeyboardStore.setState({ isKeyboardVisible: true, keyboardHeight }));
keyboard.addHideListener(() => useKeyboardStore.setState({ isKeyboardVisible: false, keyboardHeight: 0 }));
