import type { TextProps } from '@/design/Text';
import { Text } from '@/design/Text';
import { toPieces } from '../emoticons/emoticonText';
import { getLineStyle, MessageBody } from './MessageBody';

interface MessageTextProps extends Omit<TextProps, 'children' | 'style'> {
  text: string;
  /** Leads from a keyword to the picture's address. */
  getSubscribeEmoticonUrl?: (keyword: string) => string | undefined;
}

/** The text of a message by itself, with its emoticons. */
export function MessageText({ text, getSubscribeEmoticonUrl, ...rest }: MessageTextProps) {
  const pieces = toPieces(text);
  return (
    <Text {...rest} style={getLineStyle(pieces)}>
      <MessageBody pieces={pieces} getSubscribeEmoticonUrl={getSubscribeEmoticonUrl} />
    </Text>
  );
}
