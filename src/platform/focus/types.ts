import type { View } from 'react-native';

/** Moves the focus into a view that opened, unless it is there already. Returns what gives it back. */
export type BorrowFocus = (view: View | null) => () => void;
