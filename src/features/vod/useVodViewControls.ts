import { liveView, vodView } from '@/features/player/floatingViews';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodMediaStore } from '@/stores/useVodMediaStore';
import { useVodVideoStore } from '@/stores/useVodVideoStore';

/** Empties the stores, since nothing of the last video may show in the next one. */
function prepare(vodNo: number, channelId = '') {
  useVodInfoStore.getState().setInitVodInfo();
  useVodMediaStore.getState().setInitVodMediaState();
  useVodVideoStore.getState().setInitVodVideoState();
  useVodInfoStore.getState().setVodInfo({ vodNo, channelId });
}

export const vodViewControls = {
  /** Shows a replay or a clip above the screens. The floating live stream, if there is one, makes room. */
  handleOpenVodView(vodNo: number, channelId?: string) {
    liveView.slideAway();
    vodView.open({
      isShown: vodNo === useVodInfoStore.getState().vodNo,
      prepare: () => prepare(vodNo, channelId),
    });
  },
  handleDismissView: vodView.handleDismissView,
};

/** For every screen and list from which a video can be opened. */
export const useVodViewControls = () => vodViewControls;
