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
import { ENLARGE_TIME } from '../limits';
import { keepGeometry, releaseGeometry, useKeptGeometry } from './currentGeometry';
import { handleViewSnapPointY } from './handleViewSnapPointY';

/** What the media stores of the players have in common. */
export interface PlayerMedia {
  isPlay: boolean;
  isFullScreen: boolean;
  isScreenLock: boolean;
  isViewChat: boolean;
  isPipMode: boolean;
  /** The qualities that can be chosen. Some players report only their bit rate, by which the playing one is found. */
  qualityList?: QualityOption[];
  setIsPlay: (isPlay: boolean) => void;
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
  /** `getOpening` as a hook, for components. */
  useOpening: () => number | undefined;
  setIsVisible: (isVisible: boolean) => void;
  /** Slides the view off the screen. `onEnd` is called even if something else moves the view meanwhile. */
  slideOut: (onEnd: () => void) => void;
  useMedia: { <Result>(select: (media: PlayerMedia) => Result): Result; getState: () => PlayerMedia };
}

interface Opening {
  /** The view already shows this stream or video. */
  isShown: boolean;
  /** Fills the stores for the new stream or video, just before the view shows it. */
  prepare: () => void;
}

export type FloatingView = ReturnType<typeof createFloatingView>;

/** Waits until the player has its new layout, before the window turns. */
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
  /** Shows the stream or video that was opened last. Set only while the mini player still slides away for it. */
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

  /** Makes the view the mini player, also with a stream or video that was just opened and isn't shown yet. */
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

  /** Resolves when the window is upright, also for a second caller: a screen opened earlier would lie on its side. */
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

  /**
   * Android tells of the small window's end before the return to the application, so that somebody who enlarges it seems
   * to have closed it. No timer runs until then: the player pauses, and the next return decides.
   */
  function closeUnlessEnlarged() {
    const opening = getOpening();
    const { isPlay, setIsPlay } = useMedia.getState();
    const end = Date.now();
    setIsPlay(false);
    const removeListener = appState.addListener((state) => {
      if (state !== 'active') return;
      removeListener();
      if (getOpening() !== opening) return;
      if (Date.now() - end < ENLARGE_TIME) setIsPlay(isPlay);
      else void handleDismissView();
    });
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

    /** Closes the player when the viewer closes its small window from outside the application. */
    onPictureInPictureStatusChanged({ isActive }: { isActive: boolean }) {
      if (isActive || appState.get() !== 'background') return;
      if (IsAndroid) closeUnlessEnlarged();
      else void handleDismissView();
    },

    /** The mini player is shown and doesn't make room for another stream or video. */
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

    /** Fills the stores anew after the view has broken, since the server's answers in them may be the reason. */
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

    /** Lets the player turn with the phone while its screen is mounted. Returns the clean-up for the unmount. */
    mount() {
      let isMounted = true;
      phoneOrientation = undefined;
      // The screen before this one may have gone while a finger dragged it, and never heard of the drag's end.
      isDragged.value = false;
      panTranslationX.value = 0;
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
