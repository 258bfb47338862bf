import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { stateStorage } from '@/platform/storage';
import type { QualityOption } from '@/stores/qualityOption';
import type { PageQuality } from '../engines/PlayerBridgeMessage';

interface PlayerQulityState {
  /** What the viewer chose last, on any channel; 0 before the first choice. */
  lastPlayerQulity: QualityOption | 0;
  /** What the player's page said last. */
  currentQuality: PageQuality | null;
  setLastPlayerQulity: (lastPlayerQulity: QualityOption) => void;
  setCurrentQuality: (currentQuality: PageQuality) => void;
}

/** The viewer's choice outlasts the stream, the sign-out and a restart. */
export const usePlayerQulityStore = create<PlayerQulityState>()(
  persist(
    (set) => ({
      lastPlayerQulity: 0,
      currentQuality: null,
      setLastPlayerQulity: (lastPlayerQulity) => set({ lastPlayerQulity }),
      setCurrentQuality: (currentQuality) => set({ currentQuality }),
    }),
    { name: 'player-qulity-store', storage: createJSONStorage(() => stateStorage) },
  ),
);
