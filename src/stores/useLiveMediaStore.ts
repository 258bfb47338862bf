import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { Size } from '@/platform/window/types';
import type { QualityOption } from './qualityOption';
import { automaticQuality } from './qualityOption';

interface LiveMedia {
  /** As the player's web page reports it (Android) or the viewer wants it (iOS). A call or a lock ends it at once. */
  isPlay: boolean;
  isMute: boolean;
  isScreenLock: boolean;
  isFullScreen: boolean;
  /** The chat stands beside the full-screen player. */
  isViewChat: boolean;
  /** The stream shows in the system's small window. */
  isPipMode: boolean;
  isWebViewPlayerLoading: boolean;
  playerResolution: Size;
  screenQulity: QualityOption;
  qualityList: QualityOption[];
  isInitVideoLoading: boolean;
}

interface LiveMediaState extends LiveMedia {
  setIsPlay: (isPlay: boolean) => void;
  setIsMute: (isMute: boolean) => void;
  setIsScreenLock: (isScreenLock: boolean) => void;
  setIsFullScreen: (isFullScreen: boolean) => void;
  setIsViewChat: (isViewChat: boolean) => void;
  setIsPipMode: (isPipMode: boolean) => void;
  setIsWebViewPlayerLoading: (isWebViewPlayerLoading: boolean) => void;
  setPlayerResolution: (playerResolution: Size) => void;
  setScreenQulity: (screenQulity: QualityOption) => void;
  setQualityList: (qualityList: QualityOption[]) => void;
  setIsInitVideoLoading: (isInitVideoLoading: boolean) => void;
  setInitLiveMediaState: () => void;
}

const initialMedia: LiveMedia = {
  isPlay: true,
  isMute: false,
  isScreenLock: false,
  isFullScreen: false,
  isViewChat: false,
  isPipMode: false,
  isWebViewPlayerLoading: true,
  playerResolution: { width: 0, height: 0 },
  screenQulity: automaticQuality,
  qualityList: [],
  isInitVideoLoading: true,
};

/** How the live player plays. */
export const useLiveMediaStore = create<LiveMediaState>()((set) => ({
  ...initialMedia,
  setIsPlay: (isPlay) => set({ isPlay }),
  setIsMute: (isMute) => set({ isMute }),
  setIsScreenLock: (isScreenLock) => set({ isScreenLock }),
  setIsFullScreen: (isFullScreen) => set({ isFullScreen }),
  setIsViewChat: (isViewChat) => set({ isViewChat }),
  setIsPipMode: (isPipMode) => set({ isPipMode }),
  setIsWebViewPlayerLoading: (isWebViewPlayerLoading) => set({ isWebViewPlayerLoading }),
  setPlayerResolution: (playerResolution) => set({ playerResolution }),
  setScreenQulity: (screenQulity) => set({ screenQulity }),
  setQualityList: (qualityList) => set({ qualityList }),
  setIsInitVideoLoading: (isInitVideoLoading) => set({ isInitVideoLoading }),
  setInitLiveMediaState: () => set(initialMedia),
}));

export const useLiveMediaState = () =>
  useLiveMediaStore(
    useShallow(({ isPlay, isScreenLock, isFullScreen, isViewChat, isPipMode, screenQulity }) => ({
      isPlay,
      isScreenLock,
      isFullScreen,
      isViewChat,
      isPipMode,
      screenQulity,
    })),
  );

export const useLiveMediaAction = () =>
  useLiveMediaStore(
    useShallow((state) => ({
      setIsPlay: state.setIsPlay,
      setIsScreenLock: state.setIsScreenLock,
      setIsFullScreen: state.setIsFullScreen,
      setIsViewChat: state.setIsViewChat,
      setScreenQulity: state.setScreenQulity,
      setInitLiveMediaState: state.setInitLiveMediaState,
      setIsInitVideoLoading: state.setIsInitVideoLoading,
    })),
  );
