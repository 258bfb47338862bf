import { followDrag } from '../browser/followDrag';

/** A row that is let go in motion rolls on, as far as it would get in so many milliseconds. */
const ROLL_TIME = 300;

/** Lets the mouse pull a row sideways as a finger does. Returns the removal. */
export function pullRow(row: HTMLElement): () => void {
  let origin = 0;
  return followDrag(row, {
    axis: 'x',
    canStart(down) {
      origin = row.scrollLeft;
      return down.type === 'mousedown' && row.scrollWidth > row.clientWidth;
    },
    onMove(distance) {
      row.scrollLeft = origin - distance;
    },
    onEnd: (_distance, speed) => row.scrollBy({ left: -speed * ROLL_TIME, behavior: 'smooth' }),
  });
}
