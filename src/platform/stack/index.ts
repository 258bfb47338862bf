import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** The system's own stack of screens. */
export const createStack = createNativeStackNavigator;
