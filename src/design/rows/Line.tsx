import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { ColorKey } from '@/design/tokens';
import { useTheme } from '@/design/useTheme';

interface LineProps extends ViewProps {
  type?: 'primary' | 'secondary' | 'tertiary';
  /** Leaves 8 above and below. */
  isMargin?: boolean;
  /** Around the line: one length for all sides, or two for above and below, and left and right, as in "8px 16px". */
  padding?: string;
}

const colors: Record<'primary' | 'secondary' | 'tertiary', ColorKey> = {
  primary: 'stroke/strokePrimary',
  secondary: 'stroke/strokeSecondary',
  tertiary: 'stroke/strokeTertiary',
};

export function Line({ type = 'primary', isMargin = false, padding = '0', style, ...rest }: LineProps) {
  const { theme } = useTheme();
  const [paddingVertical = 0, paddingHorizontal = paddingVertical] = padding.split(' ').map(parseFloat);
  return (
    <View {...rest} style={[{ paddingVertical, paddingHorizontal }, style]}>
      <View style={[styles.line, isMargin && styles.margin, { backgroundColor: theme[colors[type]] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { width: '100%', height: 1 },
  margin: { marginVertical: 8 },
});
