import type { ReloadWhenStored } from './types';

export const reloadWhenStored: ReloadWhenStored = (wanted, isForeign) =>
  window.addEventListener('storage', ({ key, newValue }) => {
    // All was cleared at once when there is no key.
    if ((key === wanted || key === null) && isForeign(newValue)) window.location.reload();
  });
