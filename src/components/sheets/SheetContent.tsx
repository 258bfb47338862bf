import { useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { backKey } from '@/platform/backKey';
import { addOpenSheet, closeTopSheet } from './openSheets';

interface Props {
  takesBackKey: boolean;
  children: ReactNode;
}

/** Mounted only while its sheet is on the screen. */
export function SheetContent({ takesBackKey, children }: Props) {
  const { forceClose } = useBottomSheet();
  const { animatedAnimationState } = useBottomSheetInternal();
  const { close } = useStableHandlers({ close: () => forceClose() });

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
