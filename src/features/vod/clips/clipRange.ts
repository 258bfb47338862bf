/** Seconds. Both ends are whole, as the fields show them. */
export interface ClipRange {
  start: number;
  end: number;
}

/** What can be held on the track. */
export type Grip = 'start' | 'end' | 'range' | 'film';

export const SHORTEST_CLIP = 20;
const LONGEST_CLIP = 300;

/** The range after one of its ends, or all of it, was dragged by `way` seconds. A short video is covered whole. */
export function moveRange({ start, end }: ClipRange, grip: Grip, way: number, duration: number): ClipRange {
  'worklet';
  const step = Math.round(way);
  if (grip === 'start') {
    const first = Math.max(0, end - LONGEST_CLIP);
    return { start: Math.max(first, Math.min(start + step, end - SHORTEST_CLIP)), end };
  }
  if (grip === 'end') {
    const last = Math.min(duration, start + LONGEST_CLIP);
    return { start, end: Math.min(last, Math.max(end + step, start + SHORTEST_CLIP)) };
  }
  const next = Math.max(0, Math.min(start + step, duration - (end - start)));
  return { start: next, end: next + end - start };
}

/** The range with which the track opens: it begins with the moment being watched. */
export function getFirstRange(watched: number, duration: number): ClipRange {
  const length = Math.min(SHORTEST_CLIP, duration);
  return moveRange({ start: 0, end: length }, 'range', Math.floor(watched), duration);
}
