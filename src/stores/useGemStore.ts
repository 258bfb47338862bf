import { create } from 'zustand';

interface GemState {
  /** Whether this version of the application may sell gems; the start asks the server. */
  isGemActive: boolean;
  setIsGemActive: (isGemActive: boolean) => void;
}

export const useGemStore = create<GemState>()((set) => ({
  isGemActive: false,
  setIsGemActive: (isGemActive) => set({ isGemActive }),
}));
