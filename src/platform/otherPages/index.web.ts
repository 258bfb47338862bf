import type { OnStoredElsewhere } from './types';

export const onStoredElsewhere: OnStoredElsewhere = (wanted, listener) =>
  window.addEventListener('storage', ({ key, newValue }) => {
    // All was cleared at once when there is no key.
    if (key === wanted || key === null) listener(newValue);
  });

export const reloadPage = () => window.location.reload();
