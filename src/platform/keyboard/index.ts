import type { KeyboardMetrics } from 'react-native';
import { Keyboard } from 'react-native';
import { IsAndroid, IsIos } from '../system';
import { windowSize } from '../window';
import { pageFields } from './pageFields';
import type { KeyboardService } from './types';

/** Android tells of the keyboard only after it has come or gone. */
const [SHOW, HIDE] = IsIos
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** On Android the toolkit's height leaves out the phone's bottom bar, which the keyboard covers too. */
const getHeight = ({ height, screenY }: KeyboardMetrics) =>
  IsAndroid ? windowSize.getScreen().height - screenY : height;

export const keyboard: KeyboardService = {
  isVisible: () => Keyboard.isVisible(),
  dismiss() {
    Keyboard.dismiss();
    pageFields.forEach((leave) => leave());
  },
  addShowListener(listener) {
    const subscription = Keyboard.addListener(SHOW, ({ endCoordinates }) => listener(getHeight(endCoordinates)));
    // When an Android phone is turned, it tells of its keyboard first and of the screen's new size afterwards.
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
