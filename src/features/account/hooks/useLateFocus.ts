import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** The page has slid in by then, in milliseconds. */
const FOCUS_DELAY = 500;

/** Gives the input to which it is handed the focus, once the page stands. */
export function useLateFocus() {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return input;
}
