import { create } from 'zustand';

/** How many sent requests have an unknown outcome, because the server can't be reached to ask for it. */
export const useWaitingWrites = create(() => ({ count: 0 }));
