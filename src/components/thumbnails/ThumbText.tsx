import type { TextProps } from '@/design/Text';
import { Text } from '@/design/Text';
import type { ColorKey, TypographyKey } from '@/design/tokens';

type ThumbTextSize = 'md' | 'lg';
type ThumbTextType = 'title' | 'channelViewers';

const typographies: Record<ThumbTextSize, Record<ThumbTextType, TypographyKey>> = {
  md: { title: 'body/b_md_sb', channelViewers: 'body/b_sm_r' },
  lg: { title: 'body/b_lg_sb', channelViewers: 'body/b_md_r' },
};

const colors: Record<ThumbTextType, ColorKey> = {
  title: 'label/labelSecondary',
  channelViewers: 'label/labelTertiary',
};

export const getThumbTextFont = (size: ThumbTextSize, type: ThumbTextType): TypographyKey => typographies[size][type];

export const getThumbTextColor = (type: ThumbTextType): ColorKey => colors[type];

interface ThumbTextProps extends Omit<TextProps, 'type' | 'children'> {
  size?: ThumbTextSize;
  type?: ThumbTextType;
  text?: string;
}

/** A text beneath a picture, pressed or not. */
export const ThumbText = ({ size = 'md', type = 'title', text, ...rest }: ThumbTextProps) => (
  <Text
    suppressHighlighting
    {...rest}
    type={getThumbTextFont(size, type)}
    color={getThumbTextColor(type)}
  >
    {text}
  </Text>
);
