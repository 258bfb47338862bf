/** Chinese and Japanese letters and emoji, which come after the start. */
export const otherLetters = 'Noto';

/**
 * What shows where a font, or a character in it, is missing. Without it a browser takes a typeface with serifs. The
 * machine's own letters come first, since they have the shapes of the page's language.
 */
export const missingFont = `, sans-serif, ${otherLetters}`;
