/** How far below its highest place the panel still goes back there. */
const HIGH_MARGIN = 30;

/** Where the panel goes when it is let go: all are distances from the window's top, the last of `places` the highest. */
export function getRestingPlace(top: number, places: number[]): number {
  'worklet';
  const highest = places[places.length - 1] ?? 0;
  if (top < highest + HIGH_MARGIN) return highest;
  return places.reduce((nearest, place) => (Math.abs(place - top) < Math.abs(nearest - top) ? place : nearest));
}
