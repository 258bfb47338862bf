import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { borrowFocus } from '@/platform/focus';
import { useModal } from '@/platform/inert';

/**
 * For a dialog that is drawn in place, over its sibling views. While it is open it has the focus, and they can't be
 * reached. `frame` is for the view that is their sibling, `dialog` for the visible one within.
 */
export function useDialog(isOpen: boolean) {
  const view = useRef<View>(null);
  const frame = useModal(isOpen);
  // Runs after `useModal`, since a view that another dialog still covers can't take the focus.
  useLayoutEffect(() => (isOpen ? borrowFocus(view.current) : undefined), [isOpen]);
  return { frame, dialog: { ref: view, role: 'dialog', tabIndex: -1 } as const };
}
