import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { StackFrame, StackTransition } from './types';

/** The system's own stack of screens. */
export const createStack = createNativeStackNavigator;

/** Nothing to set on a phone, where every screen is as high as its window. */
export const screenFrame: StackFrame = {};

/** Leaves downwards in 300 ms. */
export const dialogTransition: StackTransition = { animation: 'slide_from_bottom', animationDuration: 300 };
