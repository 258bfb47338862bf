import type { TextInput, View } from 'react-native';

/** Moves the focus into a view that opened, unless it is there already. Returns what gives it back. */
export type BorrowFocus = (view: View | null) => () => void;

/** Puts the cursor into an input, wherever it is on its way to. */
export type FocusInput = (input: TextInput | null) => void;
