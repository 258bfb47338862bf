import { create } from 'zustand';

export const useWaitingWrites = create(() => ({
  /** How many sent requests have an unknown outcome, because the server can't be reached to ask for it. */
  count: 0,
  /** How many others have covered the window for so long that their answers may never come. */
  covers: 0,
}));

export const useIsLineAwaited = () => useWaitingWrites(({ count, covers }) => count + covers > 0);
