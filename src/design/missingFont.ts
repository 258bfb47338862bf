/** Empty, since phones take a sans-serif typeface by themselves where a font is missing. */
export const missingFont = '';
