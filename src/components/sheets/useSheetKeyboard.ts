import { KEYBOARD_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { useKeyboardStore } from '@/stores/useKeyboardStore';

/**
 * On a phone the library hears of the keyboard by itself, and makes room for it. But it reckons with the whole screen, as
 * it was when the sheet opened: after a turn, or where the screen is shared, it would make too much or too little.
 */
export function useSheetKeyboard(_sheet?: RefObject<View | null>) {
  const { animatedKeyboardState } = useBottomSheetInternal();
  const { isKeyboardVisible, keyboardHeight } = useKeyboardStore();
  useAnimatedReaction(
    () => animatedKeyboardState.get(),
    (state) => {
      if (state.status !== KEYBOARD_STATUS.SHOWN || !isKeyboardVisible || state.height === keyboardHeight) return;
      animatedKeyboardState.set({ ...state, height: keyboardHeight });
    },
    [animatedKeyboardState, isKeyboardVisible, keyboardHeight],
  );
}
