import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { BottomSheetBackdrop } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { useTheme } from '@/design/useTheme';
import type { ThemeColor } from './toColor';
import { toColor } from './toColor';

interface Props extends BottomSheetBackdropProps {
  color?: ThemeColor;
}

/** Fades in and out while the sheet moves between closed and its first position. */
export function Backdrop({ color = 'fill/fillScrimA', ...rest }: Props) {
  const { theme } = useTheme();
  return (
    <BottomSheetBackdrop
      {...rest}
      // Only fingers press the backdrop. Keyboards and screen readers close the sheet by the back key or its gesture.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      opacity={1}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      enableTouchThrough
      style={[StyleSheet.absoluteFill, { backgroundColor: toColor(theme, color) }]}
    />
  );
}
