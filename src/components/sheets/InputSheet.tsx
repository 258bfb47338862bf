import type { ReactNode } from 'react';
import { useState } from 'react';
import { useWindowSize } from '@/platform/window';
import { BottomSheet } from './BottomSheet';
import type { SheetProps } from './Sheet';

interface InputSheetProps extends Omit<SheetProps, 'children' | 'snapPoints'> {
  /** The positions, in percent of the window's height. */
  shares: number[];
  /**
   * Mounted only while the sheet is open. Its content is as high as the highest position has room for; it gets the
   * height of the part that now lies below the window.
   */
  children: (heightBelowWindow: number) => ReactNode;
}

/** A sheet to type in: it rises to its highest position with the keyboard, and comes back. */
export function InputSheet({ shares, onChange, children, ...rest }: InputSheetProps) {
  const { height } = useWindowSize();
  const [position, setPosition] = useState(0);
  const highest = shares.at(-1) ?? 0;
  const share = shares[position] ?? highest;
  return (
    <BottomSheet
      keyboardBehavior="extend"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      {...rest}
      snapPoints={shares.map((share) => `${share}%`)}
      onChange={(index, ...place) => {
        setPosition(Math.max(index, 0));
        onChange?.(index, ...place);
      }}
    >
      {children((height * (highest - share)) / 100)}
    </BottomSheet>
  );
}
