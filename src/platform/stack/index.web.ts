import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { Easing, TextInput } from 'react-native';
import type { StackFrame, StackTransition } from './types';

/** The stack closes the keyboard when it moves, and asks for the focused input by a name that is missing here. */
const inputs = TextInput.State as typeof TextInput.State & { currentlyFocusedField: () => unknown };
Object.assign(inputs, { currentlyFocusedInput: inputs.currentlyFocusedField });

/** For a browser the library has a transition of its own under the name "slide_from_bottom", which fades as well. */
const { BottomSheetAndroid, ModalSlideFromBottomIOS } = TransitionPresets;
Object.assign(BottomSheetAndroid, ModalSlideFromBottomIOS);

/** A browser has no stack of its own; this one draws the same transitions and takes the same names for them. */
export const createStack = createStackNavigator as unknown as typeof createNativeStackNavigator;

/** Left alone, the library lets a long screen grow and the page scroll it, and a list would build all its rows. */
export const screenFrame = { cardStyle: { flex: 1 } } as StackFrame;

const closing = { animation: 'timing', config: { duration: 300, easing: Easing.ease } };

export const dialogTransition = {
  animation: 'slide_from_bottom',
  transitionSpec: { ...ModalSlideFromBottomIOS.transitionSpec, close: closing },
} as StackTransition;
