/** False for "#" and three or six hexadecimal digits; true for a colour's name, and for nothing. */
export const isNotHexColorCode = (text?: string): boolean => !/^#([\da-f]{3}|[\da-f]{6})$/i.test(text ?? '');
