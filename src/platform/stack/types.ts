import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** Options of one screen that say how it comes and goes. */
export type StackTransition = Pick<NativeStackNavigationOptions, 'animation' | 'animationDuration'>;

/** Options of all screens that give them their size. */
export type StackFrame = Pick<NativeStackNavigationOptions, 'contentStyle'>;
