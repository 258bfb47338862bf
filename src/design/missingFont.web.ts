/** What shows where a font, or a character in it, is missing. Without it a browser takes a typeface with serifs. */
export const missingFont = ', sans-serif';
