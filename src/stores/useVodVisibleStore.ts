import type { SharedValue } from 'react-native-reanimated';
import { makeMutable } from 'react-native-reanimated';
import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { slideOut } from './slideOut';

interface VodVisibleState {
  isVodVisible: boolean;
  /** Counts the openings. It is the view's React key, so that closing and opening it at once builds a new view. */
  opening: number;
  /** The vertical offset, 0 while expanded. These three shared values are never replaced; write their `value`. */
  vodPanTranslationY: SharedValue<number>;
  /** 0 at rest, the window's width to either side when the view has slid out. */
  vodPanTranslationX: SharedValue<number>;
  /** 0 expanded, 1 mini player. */
  vodSnapPoint: SharedValue<number>;
  setIsVodVisible: (isVodVisible: boolean) => void;
  /** These three write the `value`, which may be an animation. */
  setVodPanTranslationY: (value: number) => void;
  setVodPanTranslationX: (value: number) => void;
  setVodSnaPoint: (value: number) => void;
  handleVodViewDismissSnapPointX: (onEnd?: () => void) => void;
}

/** The same for the floating video view as `useLiveVisibleStore` for the live view. */
export const useVodVisibleStore = create<VodVisibleState>()((set, get) => ({
  isVodVisible: false,
  opening: 0,
  vodPanTranslationY: makeMutable(0),
  vodPanTranslationX: makeMutable(0),
  vodSnapPoint: makeMutable(0),
  setIsVodVisible: (isVodVisible) =>
    set(({ opening }) => ({ isVodVisible, opening: isVodVisible ? opening + 1 : opening })),
  setVodPanTranslationY: (value) => void (get().vodPanTranslationY.value = value),
  setVodPanTranslationX: (value) => void (get().vodPanTranslationX.value = value),
  setVodSnaPoint: (value) => void (get().vodSnapPoint.value = value),
  handleVodViewDismissSnapPointX: (onEnd) => slideOut(get().vodPanTranslationX, onEnd),
}));

export const useVodVisibleState = () =>
  useVodVisibleStore(
    useShallow(({ isVodVisible, vodPanTranslationY, vodPanTranslationX, vodSnapPoint }) => ({
      isVodVisible,
      vodPanTranslationY,
      vodPanTranslationX,
      vodSnapPoint,
    })),
  );

export const useVodPanTranslationAction = () =>
  useVodVisibleStore(
    useShallow((state) => ({
      setIsVodVisible: state.setIsVodVisible,
      setVodPanTranslationY: state.setVodPanTranslationY,
      setVodPanTranslationX: state.setVodPanTranslationX,
      setVodSnaPoint: state.setVodSnaPoint,
    })),
  );
