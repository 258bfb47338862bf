import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On a phone the library hears of the keyboard by itself, and makes room for it. */
export const useSheetKeyboard = (_sheet?: RefObject<View | null>) => undefined;
