import { useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import type { ReactNode } from 'react';
import { backKey } from '@/platform/backKey';
import { IsAndroid } from '@/platform/system';
import { addOpenSheet, closeTopSheet } from './openSheets';

interface Props {
  takesBackKey: boolean;
  children: ReactNode;
}

/** Mounted only while its sheet is on the screen. */
export function SheetContent({ takesBackKey, children }: Props) {
  const { forceClose } = useBottomSheet();
  const { animatedAnimationState } = useBottomSheetInternal();
  const latestClose = useRef(forceClose);

  useEffect(() => {
    latestClose.current = forceClose;
  }, [forceClose]);

  useEffect(
    () =>
      addOpenSheet({
        isLeaving: () => {
          const { nextIndex, isForcedClosing = false } = animatedAnimationState.get();
          return isForcedClosing || nextIndex === -1;
        },
        close: () => latestClose.current(),
      }),
    [animatedAnimationState],
  );

  // Anew at each redraw: the view beneath may have added its own handler since, and the last one is asked first.
  useEffect(() => (IsAndroid && takesBackKey ? backKey.addHandler(closeTopSheet) : undefined));

  return children;
}
