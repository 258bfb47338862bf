import type { SharedValue } from 'react-native-reanimated';
import { makeMutable } from 'react-native-reanimated';
import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { slideOut } from './slideOut';

interface LiveVisibleState {
  isLiveVisible: boolean;
  /** Counts the openings. It is the view's React key, so that closing and opening it at once builds a new view. */
  opening: number;
  /** The vertical offset, 0 while expanded. These three shared values are never replaced; write their `value`. */
  livePanTranslationY: SharedValue<number>;
  /** 0 at rest, the window's width to either side when the view has slid out. */
  livePanTranslationX: SharedValue<number>;
  /** 0 expanded, 1 mini player. */
  liveSnapPoint: SharedValue<number>;
  setIsLiveVisible: (isLiveVisible: boolean) => void;
  /** These three write the `value`, which may be an animation. */
  setLivePanTranslationY: (value: number) => void;
  setLivePanTranslationX: (value: number) => void;
  setLiveSnaPoint: (value: number) => void;
  handleLiveViewDismissSnapPointX: (onEnd?: () => void) => void;
}

/** Whether the floating live view is open, as a whole or as the mini player, and where it stands. */
export const useLiveVisibleStore = create<LiveVisibleState>()((set, get) => ({
  isLiveVisible: false,
  opening: 0,
  livePanTranslationY: makeMutable(0),
  livePanTranslationX: makeMutable(0),
  liveSnapPoint: makeMutable(0),
  setIsLiveVisible: (isLiveVisible) =>
    set(({ opening }) => ({ isLiveVisible, opening: isLiveVisible ? opening + 1 : opening })),
  setLivePanTranslationY: (value) => void (get().livePanTranslationY.value = value),
  setLivePanTranslationX: (value) => void (get().livePanTranslationX.value = value),
  setLiveSnaPoint: (value) => void (get().liveSnapPoint.value = value),
  handleLiveViewDismissSnapPointX: (onEnd) => slideOut(get().livePanTranslationX, onEnd),
}));

export const useLiveVisibleState = () => useLiveVisibleStore((state) => state.isLiveVisible);

export const useLivePanTranslation = () =>
  useLiveVisibleStore(
    useShallow(({ livePanTranslationY, livePanTranslationX }) => ({ livePanTranslationY, livePanTranslationX })),
  );

export const useLivePanTranslationAction = () =>
  useLiveVisibleStore(
    useShallow((state) => ({
      setIsLiveVisible: state.setIsLiveVisible,
      setLivePanTranslationY: state.setLivePanTranslationY,
      setLivePanTranslationX: state.setLivePanTranslationX,
      setLiveSnaPoint: state.setLiveSnaPoint,
      handleLiveViewDismissSnapPointX: state.handleLiveViewDismissSnapPointX,
    })),
  );
