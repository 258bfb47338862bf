import {
  useDeleteVodChannelFollowMutation,
  usePostVodChannelFollowMutation,
  usePostVodChannelNotificationMutation,
} from '@/api/queries/relations';
import { useDeleteVodLikeMutation, usePostVodLikeMutation } from '@/api/queries/videos';
import { useChannelActions } from '@/features/player/useChannelActions';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodAnswersStore } from '../admission/useVodAnswersStore';
import { VodStatusAlert } from '../admission/VodStatusAlert';
import { useVodOpenLoginModalControls } from './useVodOpenLoginModalControls';

interface Options {
  /** Hides the controls before another screen opens. */
  handleResetScreenDismiss?: () => void;
}

const { handleWatchAgree, handleReconnecting } = useVodAnswersStore.getState();

function getContent() {
  const { vodNo, ...info } = useVodInfoStore.getState();
  return { ...info, idx: vodNo };
}

/** What the viewer can do with the video and its channel, and answer to its alerts. */
export function useVodInfo({ handleResetScreenDismiss }: Options = {}) {
  const channelId = useVodInfoStore((state) => state.channelId);
  const vodNo = useVodInfoStore((state) => state.vodNo);
  const actions = useChannelActions({
    gate: useVodOpenLoginModalControls(),
    texts: 'vod',
    channelId,
    getContent,
    follow: usePostVodChannelFollowMutation(channelId),
    unfollow: useDeleteVodChannelFollowMutation(channelId),
    notify: usePostVodChannelNotificationMutation(channelId),
    like: usePostVodLikeMutation(vodNo),
    unlike: useDeleteVodLikeMutation(vodNo),
    handleResetScreenDismiss,
  });
  return { ...actions, handleWatchAgree, handleReconnecting, renderStatusAlert: () => <VodStatusAlert /> };
}
