import type { ReactNode } from 'react';
import { useWindowSize } from '@/platform/window';
import { BottomSheet } from './BottomSheet';
import type { SheetProps } from './Sheet';
import { useHeightBelowWindow } from './useHeightBelowWindow';

interface InputSheetProps extends Omit<SheetProps, 'children' | 'snapPoints'> {
  /** The positions, in percent of the window's height. */
  shares: number[];
  /** Mounted only while the sheet is open. */
  children: (heightBelowWindow: number) => ReactNode;
}

/** A sheet to type in: it rises to its highest position with the keyboard, and goes back with it. */
export function InputSheet({ shares, children, ...rest }: InputSheetProps) {
  const { height } = useWindowSize();
  const { heightBelowWindow, animatedIndex } = useHeightBelowWindow(shares.map((share) => (height * share) / 100));
  return (
    <BottomSheet
      keyboardBehavior="extend"
      keyboardBlurBehavior="restore"
      {...rest}
      snapPoints={shares.map((share) => `${share}%`)}
      animatedIndex={animatedIndex}
    >
      {children(heightBelowWindow)}
    </BottomSheet>
  );
}
