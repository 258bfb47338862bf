/** A colour of three or six hexadecimal digits is one; a name, or nothing, is not. */
export const isNotHexColorCode = (text?: string): boolean => !/^#([\da-f]{3}|[\da-f]{6})$/i.test(text ?? '');
