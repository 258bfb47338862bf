import { KEYBOARD_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { useKeyboardStore } from '@/stores/useKeyboardStore';

/**
 * On a phone the library hears of the keyboard by itself, and makes room for it. But it reckons with the screen as it was
 * when the sheet opened, and after a turn the keyboard would be too high or too low by the difference.
 */
export function useSheetKeyboard(_sheet?: RefObject<View | null>) {
  const { animatedKeyboardState } = useBottomSheetInternal();
  const keyboardHeight = useKeyboardStore((state) => state.keyboardHeight);
  useAnimatedReaction(
    () => animatedKeyboardState.get(),
    (state) => {
      if (state.status !== KEYBOARD_STATUS.SHOWN || keyboardHeight === 0 || state.height === keyboardHeight) return;
      animatedKeyboardState.set({ ...state, height: keyboardHeight });
    },
    [animatedKeyboardState, keyboardHeight],
  );
}
