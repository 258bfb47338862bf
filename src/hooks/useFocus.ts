import { useState } from 'react';

interface FocusEvents<Event extends unknown[]> {
  onFocus?: (...event: Event) => void;
  onBlur?: (...event: Event) => void;
}

/** Whether a field has the cursor. The field takes `focusEvents`, which hand on to the given ones. */
export function useFocus<Event extends unknown[]>({ onFocus, onBlur }: FocusEvents<Event> = {}) {
  const [isFocused, setIsFocused] = useState(false);
  const focusEvents = {
    onFocus(...event: Event) {
      setIsFocused(true);
      onFocus?.(...event);
    },
    onBlur(...event: Event) {
      setIsFocused(false);
      onBlur?.(...event);
    },
  };
  return { isFocused, focusEvents };
}
