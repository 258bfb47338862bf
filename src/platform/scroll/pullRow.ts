import { followDrag } from '../browser/followDrag';
import { createPull } from './createPull';

/** Lets the mouse pull a row sideways as a finger does. Returns the removal. */
export function pullRow(row: HTMLElement): () => void {
  const { take, ...pull } = createPull('scrollLeft');
  return followDrag(row, {
    axis: 'x',
    canStart(down) {
      take(row);
      return down.type === 'mousedown' && row.scrollWidth > row.clientWidth;
    },
    ...pull,
  });
}
