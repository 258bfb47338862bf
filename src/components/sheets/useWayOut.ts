import { ANIMATION_SOURCE, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction } from 'react-native-reanimated';
import { isHeld } from './useWayBack';

/**
 * Closes a sheet that `isSentAway` as soon as a finger lets go of it. The library would leave it open if the finger held
 * it, or caught it on its way out.
 */
export function useWayOut(isSentAway: SharedValue<boolean>) {
  const {
    animatedContentGestureState,
    animatedDetentsState,
    animatedHandleGestureState,
    animateToPosition,
    stopAnimation,
  } = useBottomSheetInternal();

  useAnimatedReaction(
    () => isHeld(animatedContentGestureState, animatedHandleGestureState),
    (isStillHeld, wasHeld) => {
      const { closedDetentPosition } = animatedDetentsState.get();
      if (!wasHeld || isStillHeld || !isSentAway.get() || closedDetentPosition === undefined) return;
      // The library takes no order for the place to which the sheet was heading when the finger stopped it.
      stopAnimation();
      animateToPosition(closedDetentPosition, ANIMATION_SOURCE.USER);
    },
  );
}
