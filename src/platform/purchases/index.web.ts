import type { Purchases } from './types';

/** The store of the played phone is always open. */
export const purchases: Purchases = { open: () => Promise.resolve(true), close: () => Promise.resolve() };
