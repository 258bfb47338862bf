import type { GestureResponderEvent } from 'react-native';

export const ToastAction = { ADD: 'add', REMOVE: 'remove' } as const;

export interface ToastOptions {
  message: string;
  /** Milliseconds from now until it starts to hide; 2000 by default. */
  autoCloseTime?: number;
  /** On by default. Without it the toast stays until it is removed by its id. */
  isAutoClose?: boolean;
  isUndoButton?: boolean;
  onPressUndo?: (event: GestureResponderEvent) => void;
}

export interface ToastMessage extends ToastOptions {
  id: string;
  action: typeof ToastAction.ADD;
  autoCloseTime: number;
  isAutoClose: boolean;
  /** Turns false when it starts to hide. */
  visible: boolean;
}

export type ToastEvent = ToastMessage | { id: string; action: typeof ToastAction.REMOVE };
