import { useSdkStore } from '@/features/chat/useSdkStore';
import { liveView, vodView } from '@/features/player/floatingViews';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';

/** Empties the stores, since nothing of the last stream may show in the next one. */
function prepare(channelId: string) {
  useSdkStore.getState().initializeState();
  useLiveInfoStore.getState().setInitLiveInfo();
  useLiveMediaStore.getState().setInitLiveMediaState();
  useLiveInfoStore.getState().updateLiveInfo('channelId', channelId);
}

export const liveViewControls = {
  /** Shows a channel's stream above the screens. The floating video, if there is one, makes room. */
  handleOpenLiveView(channelId: string) {
    vodView.slideAway();
    liveView.open({
      isShown: channelId === useLiveInfoStore.getState().channelId,
      prepare: () => prepare(channelId),
    });
  },
  handleDismissView: liveView.handleDismissView,
};

/** For every screen and list from which a stream can be opened. */
export const useLiveViewControls = () => liveViewControls;
