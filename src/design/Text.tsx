import type { TextProps as NativeTextProps } from 'react-native';
import { Text as NativeText } from 'react-native';
import { convertNewline } from './convertNewline';
import type { FontLanguage } from './getFont';
import { getTextFont } from './getFont';
import type { ColorKey, TypographyKey } from './tokens';
import { useTheme } from './useTheme';

export interface TextProps extends NativeTextProps {
  type?: TypographyKey;
  color?: ColorKey;
  lang?: FontLanguage;
}

export function Text({ type = 'callToAction/cta_md_r', color, lang = 'en-US', style, children, ...rest }: TextProps) {
  const { theme } = useTheme();
  return (
    <NativeText
      allowFontScaling={false}
      // A pressed text is a link to keys and screen readers too.
      role={rest.onPress && 'link'}
      {...rest}
      style={[getTextFont(type, lang), color && { color: theme[color] }, style]}
    >
      {typeof children === 'string' ? convertNewline(children) : children}
    </NativeText>
  );
}
