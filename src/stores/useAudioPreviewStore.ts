import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

interface AudioPreviewState {
  /** Previews in lists and on the home screen play with sound; until somebody turns it on they don't. */
  enableAudio: boolean;
  setEnableAudio: (enableAudio: boolean) => void;
}

/** One switch for all previews. A restart forgets it. */
export const useAudioPreviewStore = create<AudioPreviewState>()((set) => ({
  enableAudio: false,
  setEnableAudio: (enableAudio) => set({ enableAudio }),
}));

export const useAudioPreviewState = () => useAudioPreviewStore(useShallow(({ enableAudio }) => ({ enableAudio })));

export const useAudioPreviewAction = () =>
  useAudioPreviewStore(useShallow(({ setEnableAudio }) => ({ setEnableAudio })));
