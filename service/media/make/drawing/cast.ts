/*
 * Keeps a fixed look for known channels, which the portrait and the scene spread over a
 * character's face and colours. An id without an entry spreads nothing, and the defaults of the
 * character painters then hold.
 */
import type { Character } from './characters';

/**
 * Face and colours are left out, so spreading a look after them cannot replace them. The order in
 * wears matters: things on the head are painted in that order, later ones on top.
 */
type Look = Pick<Character, 'hair' | 'skin' | 'wears'>;

/** What tells the streamers apart, besides face and colours. By channel id. */
export const cast: Record<string, Look> = {
  ann: { hair: ['bun', '#a63a2b'], skin: '#f6cfae', wears: ['bandana'] },
  annsings: { hair: ['long', '#a63a2b'], skin: '#f6cfae', wears: ['headphones'] },
  mali: { hair: ['bun', '#2c1a2b'], skin: '#dda173', wears: ['flower', 'earring'] },
  hana: { hair: ['tail', '#3a2358'], skin: '#f8d8be', wears: ['headband'] },
  wei: { hair: ['crop', '#241c2e'], skin: '#f0c197', wears: ['glasses', 'scarf'] },
  omar: { hair: ['crop', '#2a1a1c'], skin: '#b9794f', wears: ['beard', 'headband'] },
  vera: { hair: ['bob', '#c9c3cf'], skin: '#f3c9a8', wears: ['glasses', 'earring'] },
  sora: { wears: ['scarf'] },
  bob: { wears: ['shades'] },
  bobsgarage: { wears: ['cap'] },
  cleo: { wears: ['headphones'] },
  ploy: { wears: ['headphones'] },
  tara: { wears: ['scarf'] },
  finn: { wears: ['beanie'] },
  joon: { wears: ['glasses'] },
  ivy: { wears: ['bow'] },
  yuna: { wears: ['glasses'] },
  boon: { wears: ['headband', 'scarf'] },
  zoe: { wears: ['beanie'] },
  rio: { wears: ['scarf'] },
  gil: { wears: ['headphones'] },
  nok: { wears: ['headphones'] },
  mia: { wears: ['shades'] },
  leo: { wears: ['bow'] },
  ned: { wears: ['headphones'] },
  otto: { wears: ['glasses', 'scarf'] },
  pim: { wears: ['bow', 'earring'] },
  kit: { wears: ['cap'] },
  tom: { wears: ['beanie'] },
  sue: { wears: ['flower'] },
  max: { wears: ['scarf'] },
  wes: { wears: ['shades'] },
};
