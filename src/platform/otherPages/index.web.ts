import type { ReloadWhenStored } from './types';

export const reloadWhenStored: ReloadWhenStored = (wanted, isForeign) =>
  window.addEventListener('storage', ({ key, newValue }) => {
    // Whoever empties the whole storage names no key.
    if ((key === wanted || key === null) && isForeign(newValue)) window.location.reload();
  });
