import type { OnStoredElsewhere } from './types';

export const onStoredElsewhere: OnStoredElsewhere = (wanted, listener) =>
  window.addEventListener('storage', ({ key, newValue }) => {
    // Whoever empties the whole storage names no key.
    if (key === wanted || key === null) listener(newValue);
  });

export const reloadPage = () => window.location.reload();
