/**
 * Gives repeatable pseudo-random numbers from a seed, and turns a text into such a seed. The
 * number function and its helpers each take one number from the same running state, so the order
 * of calls decides every result.
 */
export type Random = {
  (): number;
  between: (low: number, high: number) => number;
  whole: (low: number, high: number) => number;
  one: <T>(choices: readonly T[]) => T;
};

/** Repeatable chance: the same number gives the same picture. */
export function randomFrom(seed: number): Random {
  let state = (Math.imul(seed + 1, 2654435761) + 0x9e3779b9) >>> 0;
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  return Object.assign(next, {
    between: (low: number, high: number) => low + next() * (high - low),
    // Both ends can come up: whole(4, 7) gives 4, 5, 6 or 7.
    whole: (low: number, high: number) => Math.floor(low + next() * (high - low + 1)),
    one: <T>(choices: readonly T[]) => choices[Math.floor(next() * choices.length)]!,
  });
}

export function seedOf(text: string): number {
  return [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.codePointAt(0)!) >>> 0, 7);
}
