interface Point {
  x: number;
  y: number;
}

/** How far a finger moves before it is clear where it goes. */
const THRESHOLD = 2.5;

/**
 * Which way a drag moves the view: up and down between its two places, or the mini player sideways off the screen. Once
 * chosen it holds, so that a finger needn't keep to a straight line. None while it isn't clear yet.
 */
export function chooseAxis(start: Point, way: Point, miniOffset: number) {
  'worklet';
  if (start.x !== 0) return 'x';
  if (Math.abs(start.y - miniOffset) >= THRESHOLD) return 'y';
  if (Math.max(Math.abs(way.x), Math.abs(way.y)) < THRESHOLD) return undefined;
  return Math.abs(way.x) > Math.abs(way.y) ? 'x' : 'y';
}
