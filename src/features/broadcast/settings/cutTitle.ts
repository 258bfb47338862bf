/** How many UTF-16 units a title may have; the server counts alike. */
export const MAX_TITLE = 70;

/** What belongs to the character before it: a pair's second half, accents, Thai vowels and tones, joiners, skin colours. */
const CONTINUATION =
  /^(?:[\udc00-\udfff\u0300-\u036f\u0e31\u0e34-\u0e3a\u0e47-\u0e4e\u200d\u20d0-\u20ff\ufe00-\ufe0f]|\ud83c[\udffb-\udfff])/;

/** Cuts a title to the allowed length, but never through the middle of a character. */
export function cutTitle(text: string): string {
  if (text.length <= MAX_TITLE) return text;
  let end = MAX_TITLE;
  while (end > 0 && (CONTINUATION.test(text.slice(end)) || text[end - 1] === '\u200d')) end -= 1;
  return text.slice(0, end);
}
