import { create } from 'zustand';

interface ChatScrollState {
  /** The chat list shows its newest message. While it doesn't, new ones are dropped. */
  isScrollBottom: boolean;
  setIsScrollBottom: (isScrollBottom: boolean) => void;
  /** How often the list was told to go back to its end, wherever its reader is. */
  returns: number;
  returnToEnd: () => void;
}

export const useChatScrollStore = create<ChatScrollState>()((set) => ({
  isScrollBottom: true,
  setIsScrollBottom: (isScrollBottom) => set({ isScrollBottom }),
  returns: 0,
  returnToEnd: () => set(({ returns }) => ({ returns: returns + 1 })),
}));
