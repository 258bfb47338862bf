import { useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useKeyboardStore } from '@/stores/useKeyboardStore';

/**
 * The keyboard, for views that make room for it. `fixKeyboardHeight` is the first height that the caller has seen, and
 * 0 before. A panel that takes the keyboard's place keeps that height.
 */
export function useKeyboard() {
  const status = useKeyboardStore(
    useShallow(({ isKeyboardVisible, keyboardHeight }) => ({ isKeyboardVisible, keyboardHeight })),
  );
  const [fixKeyboardHeight, setFixKeyboardHeight] = useState(0);
  if (fixKeyboardHeight === 0 && status.keyboardHeight > 0) setFixKeyboardHeight(status.keyboardHeight);
  return { ...status, fixKeyboardHeight };
}
