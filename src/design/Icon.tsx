import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import type { Drawing } from './icons/drawing';
import type { ColorKey } from './tokens';
import { useTheme } from './useTheme';

interface IconProps extends Omit<SvgProps, 'color' | 'fill'> {
  /** One of `@/design/icons`. */
  icon: Drawing;
  /** A key of the theme, or any colour. */
  color?: ColorKey | (string & {});
  fill?: ColorKey | (string & {});
  size?: number;
}

export const Icon = memo(function Icon({
  icon: IconDrawing,
  color = 'fill/fillPrimary',
  fill,
  size = 24,
  style,
  ...rest
}: IconProps) {
  const { theme } = useTheme();
  const toColor = (value: string) => (value in theme ? theme[value as ColorKey] : value);
  return (
    <IconDrawing
      color={toColor(color)}
      fill={fill && toColor(fill)}
      width={size}
      height={size}
      style={[styles.icon, style]}
      {...rest}
    />
  );
});

const styles = StyleSheet.create({
  // A browser would squeeze the icon beside a long text.
  icon: { flexShrink: 0 },
});
