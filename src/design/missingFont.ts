/** Phones go on with a sans-serif typeface by themselves. */
export const missingFont = '';
