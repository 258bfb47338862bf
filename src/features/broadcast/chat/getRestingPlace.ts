/** The chat panel still returns to its highest place when it is let go this far below it. */
const HIGH_MARGIN = 30;

/**
 * Where the chat panel goes when it is let go. All are distances from the window's top; the highest place comes last.
 */
export function getRestingPlace(top: number, places: number[]): number {
  'worklet';
  const highest = places[places.length - 1] ?? 0;
  if (top < highest + HIGH_MARGIN) return highest;
  return places.reduce((nearest, place) => (Math.abs(place - top) < Math.abs(nearest - top) ? place : nearest));
}
