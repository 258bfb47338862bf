import { Keyboard } from 'react-native';
import { IsIos } from '../system';
import type { KeyboardService } from './types';

/** Android tells only when it is done. */
const [SHOW, HIDE] = IsIos
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

export const keyboard: KeyboardService = {
  isVisible: () => Keyboard.isVisible(),
  dismiss: () => Keyboard.dismiss(),
  addShowListener(listener) {
    const subscription = Keyboard.addListener(SHOW, ({ endCoordinates }) => listener(endCoordinates.height));
    return () => subscription.remove();
  },
  addHideListener(listener) {
    const subscription = Keyboard.addListener(HIDE, listener);
    return () => subscription.remove();
  },
};
