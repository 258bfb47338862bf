import type { SharedValue } from 'react-native-reanimated';
import { makeMutable, withTiming } from 'react-native-reanimated';
import { KivoNativeModule } from '@/native/KivoNativeModule';
import { appState } from '@/platform/appState';
import { keyboard } from '@/platform/keyboard';
import { orientationService } from '@/platform/orientation';
import type { Orientation } from '@/platform/orientation/types';
import { whenUpright } from '@/platform/orientation/whenUpright';
import { IsAndroid } from '@/platform/system';
import type { Size } from '@/platform/window/types';
import type { QualityOption } from '@/stores/qualityOption';
import { usePipStore } from '@/stores/usePipStore';
import { keepGeometry, releaseGeometry, useKeptGeometry } from './currentGeometry';
import { handleViewSnapPointY } from './handleViewSnapPointY';

/** What the media stores of the players have in common. */
export interface PlayerMedia {
  isPlay: boolean;
  isFullScreen: boolean;
  isScreenLock: boolean;
  isViewChat: boolean;
  isPipMode: boolean;
  /** What can be chosen, where the player tells by the bit rate alone which of these it plays. */
  qualityList?: QualityOption[];
  setIsFullScreen: (isFullScreen: boolean) => void;
  setIsScreenLock: (isScreenLock: boolean) => void;
  setIsViewChat: (isViewChat: boolean) => void;
  setIsPipMode: (isPipMode: boolean) => void;
  setPlayerResolution: (playerResolution: Size) => void;
}

interface Stores {
  panTranslationY: SharedValue<number>;
  panTranslationX: SharedValue<number>;
  snapPoint: SharedValue<number>;
  /** The number of the opening that is shown; none while the view is hidden. */
  getOpening: () => number | undefined;
  /** The same for a component. */
  useOpening: () => number | undefined;
  setIsVisible: (isVisible: boolean) => void;
  /** Slides the view off the screen; something may cut it short. */
  slideOut: (onEnd: () => void) => void;
  useMedia: { <Result>(select: (media: PlayerMedia) => Result): Result; getState: () => PlayerMedia };
}

interface Opening {
  /** The view shows this already. */
  isShown: boolean;
  /** Fills the stores for the new stream or video, just before the view shows it. */
  prepare: () => void;
}

export type FloatingView = ReturnType<typeof createFloatingView>;

/** The player must have its new layout before the window turns. */
const nextTick = () => new Promise((resolve) => setTimeout(resolve));

const isLandscape = (orientation?: Orientation) =>
  orientation === 'LANDSCAPE-LEFT' || orientation === 'LANDSCAPE-RIGHT';

/**
 * A player above the screens: expanded, as the mini player, or alone on the turned screen. Whoever opens something last
 * wins; what an earlier opening still had to do is dropped.
 */
export function createFloatingView(stores: Stores) {
  const { panTranslationY, panTranslationX, snapPoint, getOpening, useOpening, setIsVisible, slideOut, useMedia } = stores;
  const isDragged = makeMutable(false);
  /** Shows what was opened last, for which the mini player still makes room. */
  let showNext: (() => void) | undefined;
  /** Fills the stores for what is shown. */
  let prepareShown: (() => void) | undefined;
  /** As the phone was last turned with auto-rotate on. */
  let phoneOrientation: Orientation | undefined;

  function snap(index: 0 | 1) {
    snapPoint.value = index;
    handleViewSnapPointY(panTranslationY, index);
  }

  function hide() {
    setIsVisible(false);
    panTranslationX.value = 0;
    panTranslationY.value = 0;
    snapPoint.value = 0;
  }

  /** Also what was opened just now, and isn't to be seen yet. */
  function shrink() {
    showNext?.();
    useMedia.getState().setIsScreenLock(false);
    snap(1);
  }

  async function turnWindow() {
    await nextTick();
    const { isFullScreen } = useMedia.getState();
    if (IsAndroid) KivoNativeModule.changeSystemBar?.(isFullScreen);
    if (!isFullScreen) orientationService.lockToPortrait();
    else if (phoneOrientation === 'LANDSCAPE-RIGHT') orientationService.lockToLandscapeRight();
    else orientationService.lockToLandscapeLeft();
  }

  async function setFullScreen(isFullScreen: boolean) {
    if (useMedia.getState().isFullScreen === isFullScreen) return;
    keyboard.dismiss();
    if (isFullScreen) keepGeometry();
    useMedia.getState().setIsFullScreen(isFullScreen);
    await turnWindow();
    if (!isFullScreen) void releaseGeometry();
  }

  /** Resolves once the window has turned back, also for whoever asks meanwhile: a screen that opens earlier lies on its side. */
  async function leaveFullScreen() {
    await setFullScreen(false);
    if (useKeptGeometry.getState().kept) await whenUpright();
  }

  function followTurn(orientation: Orientation) {
    const hasTurned = !phoneOrientation || isLandscape(phoneOrientation) !== isLandscape(orientation);
    phoneOrientation = orientation;
    const isInFront = snapPoint.value === 0 && !isDragged.value && usePipStore.getState().isCustomPip;
    if (isLandscape(orientation) && useMedia.getState().isFullScreen) void turnWindow();
    else if (hasTurned && isInFront && orientation !== 'PORTRAIT-UPSIDEDOWN') void setFullScreen(isLandscape(orientation));
  }

  async function handleDismissView() {
    const opening = getOpening();
    await setFullScreen(false);
    if (getOpening() === opening) hide();
  }

  return {
    panTranslationY,
    panTranslationX,
    snapPoint,
    isDragged,
    getOpening,
    useOpening,
    useMedia,
    handleDismissView,
    handleEntryPlayerScreen: () => snap(0),
    handlePIPModePlayerScreen: shrink,
    handlePlayerFullScreen: () => setFullScreen(true),
    handleDisablePlayerFullScreen: leaveFullScreen,

    /** A small window that somebody closes from outside takes the player with it. */
    onPictureInPictureStatusChanged({ isActive }: { isActive: boolean }) {
      if (!isActive && appState.get() === 'background') void handleDismissView();
    },

    /** The mini player stands in its place, and makes room for nothing else. */
    isMiniAtRest: () => snapPoint.value === 1 && !showNext,

    open({ isShown, prepare }: Opening) {
      const show = () => {
        if (showNext !== show) return;
        showNext = undefined;
        void setFullScreen(false);
        prepareShown = prepare;
        prepare();
        hide();
        setIsVisible(true);
      };
      const isOpen = getOpening() !== undefined;
      showNext = isOpen && isShown ? undefined : show;
      if (!showNext) {
        panTranslationX.value = withTiming(0);
        snap(0);
      } else if (isOpen && snapPoint.value === 1) slideOut(show);
      else show();
    },

    /** Forgets what the server has told of the stream or video, for a view that this has broken. */
    startOver() {
      void setFullScreen(false);
      prepareShown?.();
    },

    /** Makes room for another floating view. */
    slideAway() {
      showNext = undefined;
      const opening = getOpening();
      if (opening === undefined) return;
      void setFullScreen(false);
      slideOut(() => {
        if (getOpening() === opening) hide();
      });
    },

    /** Leaves full screen for another screen, or another place of this view, unless something else opens meanwhile. */
    async handOver(next: () => void) {
      const opening = getOpening();
      await leaveFullScreen();
      if (getOpening() === opening) next();
    },

    /** The player turns with the phone while its screen is mounted. Returns what is left to do when that ends. */
    mount() {
      let isMounted = true;
      phoneOrientation = undefined;
      const removeListener = orientationService.addDeviceListener(async (orientation) => {
        if ((await orientationService.isAutoRotateOn()) && isMounted) followTurn(orientation);
      });
      return () => {
        isMounted = false;
        removeListener();
        if (getOpening() === undefined) void handleDismissView();
      };
    },
  };
}
