import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** Options of one screen that say how it comes and goes. */
export type StackTransition = Pick<NativeStackNavigationOptions, 'animation' | 'animationDuration'>;
