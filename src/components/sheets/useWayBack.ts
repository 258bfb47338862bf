import { ANIMATION_SOURCE, ANIMATION_STATUS, KEYBOARD_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { State } from 'react-native-gesture-handler';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

/**
 * Brings a sheet that `restores` its place back to where it stood before the keyboard came. The library leaves it where the
 * keyboard has led it.
 */
export function useWayBack(restores: boolean) {
  const {
    animatedAnimationState,
    animatedContentGestureState,
    animatedDetentsState,
    animatedHandleGestureState,
    animatedIndex,
    animatedKeyboardState,
    animateToPosition,
  } = useBottomSheetInternal();
  const before = useSharedValue(0);

  // A field may raise the sheet as soon as it has the focus, and the keyboard comes later.
  useAnimatedReaction(
    () => Boolean(animatedKeyboardState.get().target),
    (hasFocus, hadFocus) => {
      if (hasFocus && !hadFocus) before.set(Math.max(Math.round(animatedIndex.get()), 0));
    },
  );

  useAnimatedReaction(
    () => animatedKeyboardState.get().status,
    (status, lastStatus) => {
      if (!restores || status === lastStatus) return;
      if (status !== KEYBOARD_STATUS.HIDDEN || lastStatus !== KEYBOARD_STATUS.SHOWN) return;
      // A finger holds the sheet, which finds its place when that lets go.
      if ([animatedContentGestureState.get(), animatedHandleGestureState.get()].includes(State.ACTIVE)) return;
      const animation = animatedAnimationState.get();
      // A finger has just let go of the sheet, or somebody closes it.
      if (animation.status === ANIMATION_STATUS.RUNNING && animation.source !== ANIMATION_SOURCE.KEYBOARD) return;
      const { detents = [] } = animatedDetentsState.get();
      animateToPosition(detents[Math.min(before.get(), detents.length - 1)]!, ANIMATION_SOURCE.KEYBOARD);
    },
  );
}
