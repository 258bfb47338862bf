import { useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useContext, useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { backKey } from '@/platform/backKey';
import { borrowFocus } from '@/platform/focus';
import { SHEETS, useCover } from '@/stores/useCoverStore';
import { addOpenSheet, closeTopSheet } from './openSheets';
import { SheetLayerContext } from './SheetLayer';

interface Props {
  takesBackKey: boolean;
  /** Told whenever the sheet sets out to close. */
  onLeave: () => void;
  children: ReactNode;
}

/** From the moment that it leaves, what lies beneath a sheet is within reach again, and has the focus back. */
function useSheetCover(onLeave: () => void) {
  const { animatedAnimationState } = useBottomSheetInternal();
  const layer = useContext(SheetLayerContext);
  const [isOpen, setIsOpen] = useState(true);
  useAnimatedReaction(
    () => {
      const { nextIndex, isForcedClosing = false } = animatedAnimationState.value;
      return !isForcedClosing && nextIndex !== -1;
    },
    (isNow, wasBefore) => {
      if (isNow !== wasBefore) scheduleOnRN(setIsOpen, isNow);
    },
  );
  useCover(layer?.height ?? SHEETS, isOpen && layer !== undefined);
  useEffect(() => {
    if (!isOpen) onLeave();
  }, [isOpen, onLeave]);
  useEffect(() => (isOpen && layer ? borrowFocus(layer.view.current) : undefined), [isOpen, layer]);
}

/** Mounted only while its sheet is on the screen. */
export function SheetContent({ takesBackKey, onLeave, children }: Props) {
  const { forceClose } = useBottomSheet();
  const { animatedAnimationState } = useBottomSheetInternal();
  const handlers = useStableHandlers({ close: () => forceClose(), onLeave });
  const { close } = handlers;
  useSheetCover(handlers.onLeave);

  useEffect(
    () =>
      addOpenSheet({
        isLeaving: () => {
          const { nextIndex, isForcedClosing = false } = animatedAnimationState.get();
          return isForcedClosing || nextIndex === -1;
        },
        close,
      }),
    [animatedAnimationState, close],
  );

  // Anew at each redraw: the view beneath may have added its own handler since, and the last one is asked first.
  useEffect(() => (takesBackKey ? backKey.addHandler(closeTopSheet) : undefined));

  return children;
}
