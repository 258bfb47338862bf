import { useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useContext, useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { backKey } from '@/platform/backKey';
import { borrowFocus } from '@/platform/focus';
import { SHEETS, useCover } from '@/stores/useCoverStore';
import { addOpenSheet, closeTopSheet } from './openSheets';
import { SheetLayerContext } from './SheetLayer';
import { useSheetKeyboard } from './useSheetKeyboard';
import { useWayBack } from './useWayBack';
import { useWayOut } from './useWayOut';

interface Props {
  takesBackKey: boolean;
  /** Whether the sheet goes back to its place when the keyboard goes. */
  restores: boolean;
  isTyping?: boolean;
  /** Set once the sheet was told to close. */
  isSentAway: SharedValue<boolean>;
  /** Told when the sheet has begun to move into sight, and how it is closed from then on. */
  onEnter: (close: () => void) => void;
  /** Told whenever the sheet sets out to close. */
  onLeave: () => void;
  children: ReactNode;
}

/** At rest a sheet is at -1 when it is closed, and from 0 on when it is open. */
const IN_SIGHT = -0.5;

/** Where the sheet was last heading: nowhere yet, into sight, or out of it. */
function useHeading() {
  const { animatedAnimationState, animatedIndex, animatedPosition, animatedDetentsState } = useBottomSheetInternal();
  const [heading, setHeading] = useState<'in' | 'out'>();
  useAnimatedReaction(
    () => {
      const { nextIndex } = animatedAnimationState.value;
      // On a phone without animations it is in sight at once.
      if (nextIndex === undefined) return animatedIndex.value > IN_SIGHT ? 0 : undefined;
      // The library takes a sheet that has yet to leave its closed place for a closed one, and would let it come.
      const hasMoved = animatedPosition.value !== animatedDetentsState.value.closedDetentPosition;
      return nextIndex === -1 || hasMoved ? nextIndex : undefined;
    },
    (nextIndex) => {
      // A sheet at rest heads nowhere. One that has left rests for a moment before it is taken away.
      if (nextIndex !== undefined) scheduleOnRN(setHeading, nextIndex === -1 ? 'out' : 'in');
    },
  );
  return heading;
}

/** Mounted only while its sheet is on the screen. */
export function SheetContent({ takesBackKey, restores, isTyping, isSentAway, onEnter, onLeave, children }: Props) {
  const { forceClose } = useBottomSheet();
  const layer = useContext(SheetLayerContext);
  const heading = useHeading();
  const isLeaving = heading === 'out';
  useSheetKeyboard(layer?.view);
  useWayBack(restores, isTyping);
  useWayOut(isSentAway);
  const handlers = useStableHandlers({
    close() {
      // The sheet counts as leaving at once, since somebody may open it again before it moves.
      onLeave();
      isSentAway.set(true);
      forceClose();
    },
    onEnter,
    onLeave,
  });

  // From the moment that it leaves, what lies beneath a sheet is within reach again, and has the focus back.
  useCover(layer?.height ?? SHEETS, !isLeaving && layer !== undefined);
  useEffect(() => (layer && !isLeaving ? borrowFocus(layer.view.current) : undefined), [layer, isLeaving]);
  useEffect(() => {
    if (isLeaving) handlers.onLeave();
  }, [isLeaving, handlers]);

  // The library never takes a sheet away that is closed before it has moved, so it can be closed only from then on.
  useEffect(() => {
    if (heading !== 'in') return undefined;
    const remove = addOpenSheet(handlers.close);
    handlers.onEnter(handlers.close);
    return remove;
  }, [heading, handlers]);

  // Added anew at each redraw: the latest handler is asked first, and the view beneath may have added its own since.
  useEffect(() => (takesBackKey ? backKey.addHandler(closeTopSheet) : undefined));

  return children;
}
