import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createStackNavigator } from '@react-navigation/stack';

/** A browser has no stack of its own; this one draws the same transitions and takes the same names for them. */
export const createStack = createStackNavigator as unknown as typeof createNativeStackNavigator;
