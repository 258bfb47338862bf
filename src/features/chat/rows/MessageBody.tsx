import { StyleSheet } from 'react-native';
import { Picture } from '@/platform/image';
import type { TextPiece } from '../emoticons/emoticonText';

/** Lines that hold emoticons need more room. */
export const PICTURE_LINE_HEIGHT = 25;

interface MessageBodyProps {
  pieces: TextPiece[];
  /** Leads from a keyword to the picture's address. */
  getSubscribeEmoticonUrl?: (keyword: string) => string | undefined;
}

/** Stands within a `Text`. An emoticon that the channel doesn't have stays in its text form. */
export const MessageBody = ({ pieces, getSubscribeEmoticonUrl }: MessageBodyProps) =>
  pieces.map(({ text, keyword }, place) => {
    const address = keyword && getSubscribeEmoticonUrl?.(keyword);
    if (!address) return text;
    return <Picture key={place} source={{ uri: address }} recyclingKey={address} style={styles.emoticon} />;
  });

const styles = StyleSheet.create({
  line: { lineHeight: PICTURE_LINE_HEIGHT },
  emoticon: { width: 22.5, height: 22.5, marginHorizontal: 2, borderRadius: 4, verticalAlign: 'middle' },
});

/**
 * For each `Text` of a message, which may hold emoticons. An Android phone gives all lines the height of the first `Text`,
 * and cuts off the letters beside a picture that is higher.
 */
export const getLineStyle = (pieces: TextPiece[]) => pieces.some(({ keyword }) => keyword) && styles.line;
