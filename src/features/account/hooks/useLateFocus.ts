import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { keyboard } from '@/platform/keyboard';

/** The page has slid in by then, in milliseconds. */
const FOCUS_DELAY = 500;

/** Gives the input to which it is handed the focus, once the page stands. Who types elsewhere by then goes on there. */
export function useLateFocus() {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => keyboard.isVisible() || input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return input;
}
