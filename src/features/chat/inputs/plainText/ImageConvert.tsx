import type { RefObject } from 'react';
import { Image, StyleSheet } from 'react-native';

/** Addresses of pictures, each by the code of the character that it stands for: "1f600". */
export type EmojiStringMap = Record<string, string>;

interface ImageConvertProps {
  text: string;
  emojiStringMapRef: RefObject<EmojiStringMap>;
}

const getCode = (character: string) => character.codePointAt(0)?.toString(16) ?? '';

/** Stands in a text and draws pictures in place of the characters that have one. */
export const ImageConvert = ({ text, emojiStringMapRef }: ImageConvertProps) =>
  Array.from(text, (character, position) => {
    const uri = emojiStringMapRef.current[getCode(character)];
    return uri ? <Image key={position} source={{ uri }} style={styles.picture} /> : character;
  });

const styles = StyleSheet.create({
  picture: { width: 15, height: 16 },
});
