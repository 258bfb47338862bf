import { useEffect, useState } from 'react';

/** In pixels a millisecond. Nobody reads what passes faster: a whole screen in less than a third of a second. */
const READABLE_SPEED = 3;

/**
 * So many milliseconds after its last fast step a list can be read. On a slow machine a single frame may take half of
 * that.
 */
const PAUSE = 250;

let last: { target?: EventTarget | null; position: number; time: number } = { position: 0, time: 0 };
let thrownAt = -PAUSE;

const isThrown = () => performance.now() - thrownAt < PAUSE;

function followScroll({ target, timeStamp: time }: Event) {
  const { scrollTop: position = 0 } = target as Element;
  const isFast = Math.abs(position - last.position) > READABLE_SPEED * (time - last.time);
  if (isFast && target === last.target) thrownAt = time;
  last = { target, position, time };
}

document.addEventListener('scroll', followScroll, { capture: true, passive: true });

/** Completes the rows that were built as sketches while a list was thrown, in their order there. */
const waiting = new Set<() => void>();

let frame = 0;

/** Completes one row in a frame, from the middle: there stand the visible ones of the rows that a list has built. */
function completeNext() {
  const next = isThrown() ? undefined : [...waiting][waiting.size >> 1];
  if (next) {
    waiting.delete(next);
    next();
  }
  frame = waiting.size ? requestAnimationFrame(completeNext) : 0;
}

export function useIsReadable(): boolean {
  const [isReadable, setIsReadable] = useState(() => !isThrown());
  useEffect(() => {
    if (isReadable) return undefined;
    const complete = () => setIsReadable(true);
    waiting.add(complete);
    frame ||= requestAnimationFrame(completeNext);
    return () => void waiting.delete(complete);
  }, [isReadable]);
  return isReadable;
}
