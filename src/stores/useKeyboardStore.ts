import { create } from 'zustand';

interface KeyboardStatus {
  isKeyboardVisible: boolean;
  keyboardHeight: number;
}

interface KeyboardState extends KeyboardStatus {
  setKeyboardStatus: (status: KeyboardStatus) => void;
}

export const useKeyboardStore = create<KeyboardState>()((set) => ({
  isKeyboardVisible: false,
  keyboardHeight: 0,
  setKeyboardStatus: ({ isKeyboardVisible, keyboardHeight }) => set({ isKeyboardVisible, keyboardHeight }),
}));
