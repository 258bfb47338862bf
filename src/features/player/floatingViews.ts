import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { useVodMediaStore } from '@/stores/useVodMediaStore';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';
import { createFloatingView } from './state/createFloatingView';

const live = useLiveVisibleStore.getState();
const vod = useVodVisibleStore.getState();

type Visibility<Name extends string> = Record<Name, boolean> & { opening: number };
const selectLiveOpening = ({ isLiveVisible, opening }: Visibility<'isLiveVisible'>) =>
  isLiveVisible ? opening : undefined;
const selectVodOpening = ({ isVodVisible, opening }: Visibility<'isVodVisible'>) => (isVodVisible ? opening : undefined);

export const liveView = createFloatingView({
  panTranslationY: live.livePanTranslationY,
  panTranslationX: live.livePanTranslationX,
  snapPoint: live.liveSnapPoint,
  getOpening: () => selectLiveOpening(useLiveVisibleStore.getState()),
  useOpening: () => useLiveVisibleStore(selectLiveOpening),
  setIsVisible: live.setIsLiveVisible,
  slideOut: live.handleLiveViewDismissSnapPointX,
  useMedia: useLiveMediaStore,
});

export const vodView = createFloatingView({
  panTranslationY: vod.vodPanTranslationY,
  panTranslationX: vod.vodPanTranslationX,
  snapPoint: vod.vodSnapPoint,
  getOpening: () => selectVodOpening(useVodVisibleStore.getState()),
  useOpening: () => useVodVisibleStore(selectVodOpening),
  setIsVisible: vod.setIsVodVisible,
  slideOut: vod.handleVodViewDismissSnapPointX,
  useMedia: useVodMediaStore,
});
