/** No side of a picture that is sent is longer. */
export const LONGEST_SIDE = 2048;

/** Drawn anew as these they stay transparent. */
const transparent = ['image/png', 'image/webp'] as const;

/**
 * As what a picked picture is drawn anew before it is sent. A camera writes the place, the time and itself beside a
 * photo, and none of it comes along into the drawing. A GIF, which may move, goes as it is.
 */
export const toSentType = (type: string) =>
  type === 'image/gif' ? undefined : (transparent.find((kept) => kept === type) ?? 'image/jpeg');
