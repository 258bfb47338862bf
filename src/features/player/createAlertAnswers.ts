import { create } from 'zustand';
import type { FloatingView } from './state/createFloatingView';

interface Answers {
  /** The opening of the view in which the viewer agreed to watch something for adults. The next opening asks again. */
  agreedOpening?: number;
  /** Counts the presses on "Reconnecting". */
  reconnections: number;
  handleWatchAgree: () => void;
  handleReconnecting: () => void;
}

/** What the viewer answers to the alerts that stand in place of a view's picture. */
export function createAlertAnswers({ getOpening, useOpening }: FloatingView) {
  const useAnswersStore = create<Answers>()((set) => ({
    reconnections: 0,
    handleWatchAgree: () => set({ agreedOpening: getOpening() }),
    handleReconnecting: () => set(({ reconnections }) => ({ reconnections: reconnections + 1 })),
  }));

  /** Whether the viewer wants to watch what is for adults, in this opening of the view. */
  function useHasAgreed() {
    const opening = useOpening();
    return useAnswersStore(({ agreedOpening }) => agreedOpening !== undefined && agreedOpening === opening);
  }

  return { useAnswersStore, useHasAgreed };
}
