import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import { useTheme } from '@/design/useTheme';
import { blurBehind } from '@/platform/blur';
import { Backdrop } from './Backdrop';
import { HandleBar } from './HandleBar';
import type { SheetProps } from './Sheet';
import { Sheet } from './Sheet';
import type { ThemeColor } from './toColor';
import { toColor } from './toColor';

interface BottomSheetProps extends SheetProps {
  noHandler?: boolean;
  backgroundColor?: ThemeColor;
  /** For a background that can be seen through: the radius by which it blurs what lies behind. */
  blur?: number;
  backdropColor?: ThemeColor;
  hasBackdrop?: boolean;
}

/** Present it through its ref. */
export function BottomSheet({
  noHandler = false,
  backgroundColor = 'container/ctnBgQuaternary',
  blur,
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
        ...(blur && blurBehind(blur)),
        backgroundColor: toColor(theme, backgroundColor),
        borderTopLeftRadius: radius,
        borderTopRightRadius: radius,
        // Where nothing dims what lies beneath, the edge of a light sheet would be lost.
        boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.16)',
      }}
    />
  );
}
