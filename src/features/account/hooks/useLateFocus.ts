import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { keyboard } from '@/platform/keyboard';

/** How long a page takes to slide in, in milliseconds. */
const FOCUS_DELAY = 500;

/** Gives an input the focus once its page has slid in, unless the member is typing elsewhere by then. */
export function useLateFocus() {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => keyboard.isVisible() || input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return input;
}
