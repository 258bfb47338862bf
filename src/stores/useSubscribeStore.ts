import { create } from 'zustand';

interface SubscribeStore {
  /** The phone's store can be used. */
  isInAppConnected: boolean;
  setIsInAppConnected: (isInAppConnected: boolean) => void;
}

export const useSubscribeStore = create<SubscribeStore>((set) => ({
  isInAppConnected: false,
  setIsInAppConnected: (isInAppConnected) => set({ isInAppConnected }),
}));
