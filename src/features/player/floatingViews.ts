import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { useVodMediaStore } from '@/stores/useVodMediaStore';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';
import { createFloatingView } from './state/createFloatingView';

const live = useLiveVisibleStore.getState();
const vod = useVodVisibleStore.getState();

export const liveView = createFloatingView({
  panTranslationY: live.livePanTranslationY,
  panTranslationX: live.livePanTranslationX,
  snapPoint: live.liveSnapPoint,
  getOpening() {
    const { isLiveVisible, opening } = useLiveVisibleStore.getState();
    return isLiveVisible ? opening : undefined;
  },
  setIsVisible: live.setIsLiveVisible,
  slideOut: live.handleLiveViewDismissSnapPointX,
  useMedia: useLiveMediaStore,
});

export const vodView = createFloatingView({
  panTranslationY: vod.vodPanTranslationY,
  panTranslationX: vod.vodPanTranslationX,
  snapPoint: vod.vodSnapPoint,
  getOpening() {
    const { isVodVisible, opening } = useVodVisibleStore.getState();
    return isVodVisible ? opening : undefined;
  },
  setIsVisible: vod.setIsVodVisible,
  slideOut: vod.handleVodViewDismissSnapPointX,
  useMedia: useVodMediaStore,
});
