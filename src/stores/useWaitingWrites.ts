import { create } from 'zustand';

/** So many requests were sent whose fate can't be asked for, since there is no line. */
export const useWaitingWrites = create(() => ({ count: 0 }));
