import { ToastEventEmitter } from './ToastEventEmitter';
import type { ToastOptions } from './types';

const actions = {
  /** Returns the id that `removeToast` takes. */
  addToast: (options: ToastOptions) => ToastEventEmitter.add(options),
  removeToast: (id: string) => ToastEventEmitter.remove(id),
};

export const useToast = () => actions;
