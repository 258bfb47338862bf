import type { OnStoredElsewhere } from './types';

export const onStoredElsewhere: OnStoredElsewhere = (wanted, listener) =>
  window.addEventListener('storage', ({ key, newValue }) => {
    // The event has no key when the whole storage was emptied.
    if (key === wanted || key === null) listener(newValue);
  });

export const reloadPage = () => window.location.reload();
