import type { KeyboardMetrics } from 'react-native';
import { Keyboard } from 'react-native';
import { IsAndroid, IsIos } from '../system';
import { windowSize } from '../window';
import type { KeyboardService } from './types';

/** Android tells only when it is done. */
const [SHOW, HIDE] = IsIos
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** On Android the toolkit leaves out the bar below, which the keyboard covers too. */
const getHeight = ({ height, screenY }: KeyboardMetrics) =>
  IsAndroid ? windowSize.getScreen().height - screenY : height;

export const keyboard: KeyboardService = {
  isVisible: () => Keyboard.isVisible(),
  dismiss: () => Keyboard.dismiss(),
  addShowListener(listener) {
    const subscription = Keyboard.addListener(SHOW, ({ endCoordinates }) => listener(getHeight(endCoordinates)));
    // An Android that is turned tells of its keyboard first, and of its screen afterwards.
    const removeTurn = windowSize.addListener(() => {
      const metrics = IsAndroid && Keyboard.metrics();
      if (metrics) listener(getHeight(metrics));
    });
    return () => {
      subscription.remove();
      removeTurn();
    };
  },
  addHideListener(listener) {
    const subscription = Keyboard.addListener(HIDE, listener);
    return () => subscription.remove();
  },
};
