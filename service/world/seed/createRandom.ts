export interface Random {
  /** From 0 to 1. */
  next(): number;
  pick<Item>(items: Item[]): Item;
}

/** Chance that falls the same way at every start. */
export function createRandom(): Random {
  let state = 20240323;
  const next = () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
  return { next, pick: (items) => items[Math.floor(next() * items.length)]! };
}
