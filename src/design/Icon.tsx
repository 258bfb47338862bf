import type { SvgProps } from 'react-native-svg';
import type { Drawing } from './icons/drawing';
import type { ColorKey } from './tokens';
import { useTheme } from './useTheme';

export interface IconProps extends Omit<SvgProps, 'color' | 'fill'> {
  /** One of `@/design/icons`. */
  icon: Drawing;
  /** A key of the theme, or any colour. */
  color?: ColorKey | (string & {});
  fill?: ColorKey | (string & {});
  size?: number;
}

export function Icon({ icon: IconDrawing, color, fill, size = 24, ...rest }: IconProps) {
  const { theme } = useTheme();
  const toColor = (value?: string) => (value && value in theme ? theme[value as ColorKey] : value);
  return <IconDrawing color={toColor(color)} fill={toColor(fill)} width={size} height={size} {...rest} />;
}
