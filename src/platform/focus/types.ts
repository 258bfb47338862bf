import type { TextInput, View } from 'react-native';

/** The props of a view that is told when a key leads to something in it, or presses it. A finger may lead there too. */
export type GetKeyFocusProps = (onKeyFocus: () => void) => object;

/** Moves the focus into a view that opened, unless it is there already. Returns what gives it back. */
export type BorrowFocus = (view: View | null) => () => void;

/**
 * The style of a list whose last so many layout units are covered, or lie below the window. What has the focus scrolls up
 * from there: otherwise a browser would move all that stands around the list.
 */
export type KeepFocusAbove = (covered: number) => object;

/** Puts the cursor into an input, wherever it is on its way to. */
export type FocusInput = (input: TextInput | null) => void;
