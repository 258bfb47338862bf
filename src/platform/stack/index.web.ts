import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createStackNavigator } from '@react-navigation/stack';
import { TextInput } from 'react-native';

/** The stack closes the keyboard when it moves, and asks for the focused input by its present name. */
const inputs = TextInput.State as typeof TextInput.State & { currentlyFocusedField: () => unknown };
Object.assign(inputs, { currentlyFocusedInput: inputs.currentlyFocusedField });

/** A browser has no stack of its own; this one draws the same transitions and takes the same names for them. */
export const createStack = createStackNavigator as unknown as typeof createNativeStackNavigator;
