/** Translated texts mark a line break with a backslash and an n. */
export const convertNewline = (text: string) => text.replaceAll('\\n', '\n');
