import { create } from 'zustand';
import { keyboard } from '@/platform/keyboard';

interface KeyboardState {
  isKeyboardVisible: boolean;
  /** What it covers of the window; 0 while it is hidden, and where the computer's own keys are used. */
  keyboardHeight: number;
}

/** The keyboard on the screen, as the system reports it. */
export const useKeyboardStore = create<KeyboardState>()(() => ({ isKeyboardVisible: false, keyboardHeight: 0 }));

keyboard.addShowListener((keyboardHeight) => useKeyboardStore.setState({ isKeyboardVisible: true, keyboardHeight }));
keyboard.addHideListener(() => useKeyboardStore.setState({ isKeyboardVisible: false, keyboardHeight: 0 }));
