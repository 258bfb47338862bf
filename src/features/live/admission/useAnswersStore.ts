import { create } from 'zustand';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';

interface Answers {
  /** The opening of the live view in which the viewer wanted to watch a stream for adults. It says nothing of the next. */
  agreedOpening?: number;
  /** Counts the presses on "Reconnecting". */
  reconnections: number;
  handleWatchAgree: () => void;
  handleReconnecting: () => void;
}

/** What the viewer answers to the alerts that stand in place of the live picture. */
export const useAnswersStore = create<Answers>()((set) => ({
  reconnections: 0,
  handleWatchAgree: () => set({ agreedOpening: useLiveVisibleStore.getState().opening }),
  handleReconnecting: () => set(({ reconnections }) => ({ reconnections: reconnections + 1 })),
}));
