import { useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { TextProps } from '@/design/Text';
import { Text } from '@/design/Text';
import { cutAroundEmoticons, MessageBody, PICTURE_LINE_HEIGHT } from '@/features/chat/emoticonText';

const FOLDED_LINES = 3;

const LINE_HEIGHT = 20;

export type GetEmoticonUrl = (keyword: string) => string | undefined;

interface CommentTextProps extends Omit<TextProps, 'children' | 'onLayout'> {
  text: string;
  /** Leads from a keyword to the picture's address. */
  getSubscribeEmoticonUrl?: GetEmoticonUrl;
  /** Told after each layout; at most `numberOfLines`. */
  onCountLines?: (lines: number) => void;
}

/** A text with its emoticons among the words. */
export function CommentText({ text, getSubscribeEmoticonUrl, onCountLines, style, ...rest }: CommentTextProps) {
  const pieces = useMemo(() => cutAroundEmoticons(text), [text]);
  const hasPictures = pieces.some(({ keyword }) => keyword && getSubscribeEmoticonUrl?.(keyword));
  // All lines are equally high, so that the text's height tells how many there are.
  const lineHeight = hasPictures ? PICTURE_LINE_HEIGHT : LINE_HEIGHT;
  const count = ({ nativeEvent }: LayoutChangeEvent) =>
    onCountLines?.(Math.round(nativeEvent.layout.height / lineHeight));
  return (
    <Text
      type="body/b_sm_r_lhs"
      color="label/labelSecondary"
      {...rest}
      onLayout={onCountLines && count}
      style={[{ lineHeight }, style]}
    >
      <MessageBody pieces={pieces} getSubscribeEmoticonUrl={getSubscribeEmoticonUrl} />
    </Text>
  );
}

/** Folds long texts to three lines at first. A text of exactly three lines has the button too. */
export function useFold() {
  const [isFolded, setIsFolded] = useState(true);
  const [canFold, setCanFold] = useState(false);
  return {
    canFold,
    isFolded,
    switchFold: () => setIsFolded(!isFolded),
    foldProps: {
      numberOfLines: isFolded ? FOLDED_LINES : undefined,
      onCountLines: (lines: number) => setCanFold(lines >= FOLDED_LINES),
    },
  };
}
