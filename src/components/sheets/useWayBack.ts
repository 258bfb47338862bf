import { ANIMATION_SOURCE, KEYBOARD_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { State } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

/** Whether a finger moves the sheet, by its content or by its handle. */
export function isHeld(content: SharedValue<State>, handle: SharedValue<State>) {
  'worklet';
  return content.get() === State.ACTIVE || handle.get() === State.ACTIVE;
}

/**
 * Brings a sheet that `restores` its place back to where it stood before somebody typed. The library leaves it where the
 * keyboard has led it. Where it doesn't notice the keyboard, `isTyping` tells, and raises the sheet too.
 */
export function useWayBack(restores: boolean, isTyping?: boolean) {
  const {
    animatedAnimationState,
    animatedContentGestureState,
    animatedDetentsState,
    animatedHandleGestureState,
    animatedIndex,
    animatedKeyboardState,
    animatedPosition,
    animateToPosition,
    stopAnimation,
  } = useBottomSheetInternal();
  /** Where a finger has left the sheet. A field may raise it as soon as it has the focus, before the keyboard comes. */
  const place = useSharedValue(0);

  useAnimatedReaction(
    () => {
      const { source, nextIndex = -1 } = animatedAnimationState.get();
      // Where a finger has brought the sheet right to its place, nothing moves when it lets go.
      const isPlaced = isHeld(animatedContentGestureState, animatedHandleGestureState) && animatedIndex.get() % 1 === 0;
      const index = source === ANIMATION_SOURCE.GESTURE ? nextIndex : isPlaced ? animatedIndex.get() : -1;
      // Typing keeps the sheet at its highest. Only a finger that takes it down from there has chosen its place.
      const isRaised = isTyping ?? animatedKeyboardState.get().status === KEYBOARD_STATUS.SHOWN;
      return isRaised && index === (animatedDetentsState.get().detents?.length ?? 0) - 1 ? -1 : index;
    },
    (index) => {
      if (index >= 0) place.set(index);
    },
  );

  useAnimatedReaction(
    () => {
      const isUp = isTyping ?? animatedKeyboardState.get().status !== KEYBOARD_STATUS.HIDDEN;
      // After a turn of the phone the highest place is another one, and the library forgets that the sheet was there.
      return isUp ? animatedDetentsState.get().highestDetentPosition : undefined;
    },
    (highest, before) => {
      if (!restores || before === null || highest === before) return;
      // For the keyboards that it notices the library raises the sheet itself.
      if (highest !== undefined && isTyping === undefined) return;
      // A finger holds the sheet, which finds its place when that lets go.
      if (isHeld(animatedContentGestureState, animatedHandleGestureState)) return;
      // A finger has just let go of the sheet, or somebody closes it. At rest it has neither a source nor a next place.
      const { source, nextIndex } = animatedAnimationState.get();
      if (source === ANIMATION_SOURCE.GESTURE || nextIndex === -1) return;
      const { detents = [] } = animatedDetentsState.get();
      const position = highest ?? detents[Math.min(place.get(), detents.length - 1)]!;
      // The library may just have sent the sheet elsewhere, and takes no order for the place where it still stands.
      if (position === animatedPosition.get()) stopAnimation();
      else animateToPosition(position, ANIMATION_SOURCE.KEYBOARD);
    },
  );
}
