import { pressNothing } from '../browser/mouseDrag';

/** A list that is let go in motion rolls on, as far as it would get in so many milliseconds. */
const ROLL_TIME = 300;

/** In pixels a millisecond. A list that rolls more slowly seems to rest. */
const REST_SPEED = 0.05;

/** Moves a list or row with the mouse as a finger does, and lets it roll on after that. */
export function createPull(side: 'scrollLeft' | 'scrollTop') {
  let list!: Element;
  let last = 0;
  /** What is left of a movement: lists stop at whole pixels. */
  let part = 0;

  /** Returns whether the list isn't at its end. It counts from where the list is now, since rows may come above it. */
  const move = (distance: number) => {
    const wanted = list[side] + part - (distance - last);
    list[side] = wanted;
    last = distance;
    part = wanted - list[side];
    const isFree = Math.abs(part) < 1;
    if (!isFree) part = 0;
    return isFree;
  };

  const roll = (distance: number, speed: number) => {
    const begun = performance.now();
    const life = new AbortController();
    const follow = (now: number) => {
      if (life.signal.aborted) return;
      const rest = Math.min(1, Math.exp((begun - now) / ROLL_TIME));
      const isFree = move(distance + speed * ROLL_TIME * (1 - rest));
      if (isFree && Math.abs(speed * rest) > REST_SPEED) requestAnimationFrame(follow);
      else life.abort();
    };
    const stop = ({ type, target }: Event) => {
      life.abort();
      // On a phone, too, a press on a list that rolls does nothing but stop it.
      if (type === 'pointerdown' && list.contains(target as Element)) pressNothing();
    };
    const options = { capture: true, passive: true, signal: life.signal };
    for (const type of ['pointerdown', 'wheel', 'keydown']) window.addEventListener(type, stop, options);
    requestAnimationFrame(follow);
  };

  return {
    take(element: Element) {
      list = element;
      last = part = 0;
    },
    onMove: move,
    onEnd: roll,
  };
}
