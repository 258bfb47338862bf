import type { Theme } from '@/design/theme';
import type { ColorKey } from '@/design/tokens';

/** A key of the theme, or any colour. */
export type ThemeColor = ColorKey | (string & {});

export const toColor = (theme: Theme, color: ThemeColor) => (color in theme ? theme[color as ColorKey] : color);
