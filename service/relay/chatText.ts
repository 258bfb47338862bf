/** Counted in UTF-16 units, as the application's input does. */
export const LONGEST_CHAT = 200;

/**
 * A text as it may go out, or nothing when it is empty or too long. Receivers may draw chat as HTML, so no "<" that
 * could open a tag gets through; all other characters stay as typed.
 */
export function toChatText(text: string): string | undefined {
  const plain = text
    .replace(/\r\n|[\r\n\u2028\u2029]/g, ' ')
    .replace(/\p{Cc}/gu, '')
    .replace(/<+(?=[a-z/!?])/gi, '')
    .trim();
  return plain && plain.length <= LONGEST_CHAT ? plain : undefined;
}

export function hasForbiddenWord(text: string, words: string[]): boolean {
  const lower = text.toLowerCase();
  return words.some((word) => lower.includes(word.toLowerCase()));
}
