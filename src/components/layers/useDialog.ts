import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { borrowFocus } from '@/platform/focus';
import { useModal } from '@/platform/inert';

/**
 * For what is drawn in place, over the views beside it. While it is open it has the focus, and they are out of reach.
 * `frame` is for the view that stands beside them, `dialog` for the one within that can be seen.
 */
export function useDialog(isOpen: boolean) {
  const view = useRef<View>(null);
  const frame = useModal(isOpen);
  // Second, since nothing can take the focus that another one still covers.
  useLayoutEffect(() => (isOpen ? borrowFocus(view.current) : undefined), [isOpen]);
  return { frame, dialog: { ref: view, role: 'dialog', tabIndex: -1 } as const };
}
