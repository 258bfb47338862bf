import { liveView, vodView } from '@/features/player/floatingViews';
import { askBeforeLeaving } from '@/hooks/useLeaveQuestion';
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
  /**
   * Shows a replay or a clip above the screens. What floats there makes room; if a text would be lost with it, the person
   * is asked first.
   */
  handleOpenVodView(vodNo: number, channelId?: string) {
    const isShown = () => vodNo === useVodInfoStore.getState().vodNo;
    const open = () => {
      liveView.slideAway();
      vodView.open({ isShown: isShown(), prepare: () => prepare(vodNo, channelId) });
    };
    if (isShown()) open();
    else askBeforeLeaving(open);
  },
  handleDismissView: vodView.handleDismissView,
};

/** For every screen and list from which a video can be opened. */
export const useVodViewControls = () => vodViewControls;
