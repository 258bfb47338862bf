import { create } from 'zustand';
import type { Size } from '@/platform/window/types';
import type { QualityOption } from './qualityOption';
import { automaticQuality } from './qualityOption';
import { VodScreenQuality, VodScreenSpeed } from './vodPlayer';

interface VodMedia {
  isPlay: boolean;
  isScreenLock: boolean;
  isFullScreen: boolean;
  /** The chat stands beside the full-screen player. */
  isViewChat: boolean;
  /** The video shows in the system's small window. */
  isPipMode: boolean;
  screenQulity: QualityOption;
  playerResolution: Size;
  /** The bit rate of the automatic quality. Nothing changes or reads it. */
  autoScreenQulity: number;
  screenSpeed: VodScreenSpeed;
  isInitVideoLoading: boolean;
  /** The player is taken down for a moment, to be built anew: with another quality, or after the network was lost. */
  reRenderVideoPlayerView: boolean;
  /** Counts the players. It is the player's React key, so that a quick change from one to the next builds it anew. */
  playerNumber: number;
}

interface VodMediaState extends VodMedia {
  setIsPlay: (isPlay: boolean) => void;
  setIsScreenLock: (isScreenLock: boolean) => void;
  setIsFullScreen: (isFullScreen: boolean) => void;
  setIsViewChat: (isViewChat: boolean) => void;
  setIsPipMode: (isPipMode: boolean) => void;
  setScreenQulity: (screenQulity: QualityOption) => void;
  setPlayerResolution: (playerResolution: Size) => void;
  setAutoScreenQulity: (autoScreenQulity: number) => void;
  setScreenSpeed: (screenSpeed: VodScreenSpeed) => void;
  setReRenderVideoPlayerView: (reRenderVideoPlayerView: boolean) => void;
  setIsInitVideoLoading: (isInitVideoLoading: boolean) => void;
  setInitVodMediaState: () => void;
}

const initialMedia: VodMedia = {
  isPlay: true,
  isScreenLock: false,
  isFullScreen: false,
  isViewChat: false,
  isPipMode: false,
  screenQulity: automaticQuality,
  playerResolution: { width: 0, height: 0 },
  autoScreenQulity: VodScreenQuality.P_1080,
  screenSpeed: VodScreenSpeed.DEFAULT,
  isInitVideoLoading: true,
  reRenderVideoPlayerView: false,
  playerNumber: 0,
};

/** How the video player plays. */
export const useVodMediaStore = create<VodMediaState>()((set) => ({
  ...initialMedia,
  setIsPlay: (isPlay) => set({ isPlay }),
  setIsScreenLock: (isScreenLock) => set({ isScreenLock }),
  setIsFullScreen: (isFullScreen) => set({ isFullScreen }),
  setIsViewChat: (isViewChat) => set({ isViewChat }),
  setIsPipMode: (isPipMode) => set({ isPipMode }),
  setScreenQulity: (screenQulity) => set({ screenQulity }),
  setPlayerResolution: (playerResolution) => set({ playerResolution }),
  setAutoScreenQulity: (autoScreenQulity) => set({ autoScreenQulity }),
  setScreenSpeed: (screenSpeed) => set({ screenSpeed }),
  setReRenderVideoPlayerView: (reRenderVideoPlayerView) =>
    set(({ playerNumber }) => ({
      reRenderVideoPlayerView,
      playerNumber: reRenderVideoPlayerView ? playerNumber + 1 : playerNumber,
    })),
  setIsInitVideoLoading: (isInitVideoLoading) => set({ isInitVideoLoading }),
  setInitVodMediaState: () => set(initialMedia),
}));
