import { create } from 'zustand';

interface ChatScrollState {
  /** The chat list shows its newest message. While it doesn't, new ones are dropped. */
  isScrollBottom: boolean;
  setIsScrollBottom: (isScrollBottom: boolean) => void;
}

export const useChatScrollStore = create<ChatScrollState>()((set) => ({
  isScrollBottom: true,
  setIsScrollBottom: (isScrollBottom) => set({ isScrollBottom }),
}));
