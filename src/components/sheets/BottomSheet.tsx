import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import { useTheme } from '@/design/useTheme';
import { Backdrop } from './Backdrop';
import { HandleBar } from './HandleBar';
import type { SheetProps } from './Sheet';
import { Sheet } from './Sheet';
import type { ThemeColor } from './toColor';
import { toColor } from './toColor';

interface BottomSheetProps extends SheetProps {
  noHandler?: boolean;
  backgroundColor?: ThemeColor;
  backdropColor?: ThemeColor;
  hasBackdrop?: boolean;
}

/** Present it through its ref. */
export function BottomSheet({
  noHandler = false,
  backgroundColor = 'container/ctnBgQuaternary',
  backdropColor,
  hasBackdrop = true,
  ...rest
}: BottomSheetProps) {
  const { theme } = useTheme();
  const radius = noHandler ? 0 : 28;

  const renderBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => <Backdrop {...props} color={backdropColor} />,
    [backdropColor],
  );

  return (
    <Sheet
      {...rest}
      handleComponent={noHandler ? null : HandleBar}
      backdropComponent={hasBackdrop ? renderBackdrop : undefined}
      isCover={hasBackdrop}
      backgroundStyle={{
        backgroundColor: toColor(theme, backgroundColor),
        borderTopLeftRadius: radius,
        borderTopRightRadius: radius,
        // Where nothing dims what lies beneath, the edge of a light sheet would be lost.
        boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.16)',
      }}
    />
  );
}
