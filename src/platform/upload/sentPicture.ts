/** No side of a picture that is sent is longer. */
export const LONGEST_SIDE = 2048;

/** Types in which a picture that is drawn anew stays transparent. */
const transparent = ['image/png', 'image/webp'] as const;

/**
 * The type in which a picked picture is drawn anew before it is sent. A camera notes the place, the time and its own
 * name in a photo, and the drawing has none of these. A GIF, which may move, goes as it is.
 */
export const toSentType = (type: string) =>
  type === 'image/gif' ? undefined : (transparent.find((kept) => kept === type) ?? 'image/jpeg');
