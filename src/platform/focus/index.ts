import type { BorrowFocus, FocusInput, GetKeyFocusProps, KeepFocusAbove } from './types';

/** For what can be pressed but is no stop of its own, since the one before it says and does the same. */
export const passedOver: object = {
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
};

/** For what the arrow keys lead to and the tab key passes. A phone's screen reader finds it as it finds all else. */
export const arrowStop: object = {};

/** Fingers move no focus here, except into inputs. */
export const getKeyFocusProps: GetKeyFocusProps = (onKeyFocus) => ({ onFocus: onKeyFocus });

/** A screen reader goes to what is left within its reach by itself. */
export const borrowFocus: BorrowFocus = () => () => undefined;

export const keepFocusAbove: KeepFocusAbove = () => ({});

export const focusInput: FocusInput = (input) => input?.focus();
