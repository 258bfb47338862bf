/** How far from its end a list still counts as being there. */
const END_MARGIN = 10;

/** `distance` is how far the list goes on below its visible part. */
export const isAtEnd = (distance: number) => distance <= END_MARGIN;
