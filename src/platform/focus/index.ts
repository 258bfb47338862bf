import type { BorrowFocus, FocusInput, GetKeyFocusProps, KeepFocusAbove } from './types';

/** The props of a control that the keys and readers pass over, since the one before it says and does the same. */
export const passedOver: object = {
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
};

/** The props of a control that the arrow keys lead to and the tab key passes. A phone's screen reader needs none. */
export const arrowStop: object = {};

/** On a phone fingers move no focus, except into inputs. */
export const getKeyFocusProps: GetKeyFocusProps = (onKeyFocus) => ({ onFocus: onKeyFocus });

/** A phone's screen reader goes by itself to the views that are left within its reach. */
export const borrowFocus: BorrowFocus = () => () => undefined;

export const keepFocusAbove: KeepFocusAbove = () => ({});

export const focusInput: FocusInput = (input) => input?.focus();
