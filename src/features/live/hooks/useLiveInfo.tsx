import {
  useDeleteLiveChannelFollowMutation,
  usePostLiveChannelFollowMutation,
  usePostLiveChannelNotificationMutation,
} from '@/api/queries/relations';
import { useDeleteLiveLikeMutation, usePostLiveLikeMutation } from '@/api/queries/streams';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useChannelActions } from '@/features/player/useChannelActions';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { LiveStatusAlert } from '../admission/LiveStatusAlert';
import { useAnswersStore } from '../admission/useAnswersStore';
import { useLiveOpenLoginModalControls } from './useLiveOpenLoginModalControls';

interface Options {
  /** Hides the controls before another screen opens. */
  handleResetScreenDismiss?: () => void;
}

const { handleWatchAgree, handleReconnecting } = useAnswersStore.getState();

/** What the viewer can do with the stream and its channel, and answer to its alerts. */
export function useLiveInfo({ handleResetScreenDismiss }: Options = {}) {
  const channelId = useLiveInfoStore((state) => state.channelId);
  const actions = useChannelActions({
    gate: useLiveOpenLoginModalControls(),
    texts: 'live',
    channelId,
    getContent() {
      const info = useLiveInfoStore.getState();
      // The chip names the category of which the chat relay tells, before the server's records do.
      return { ...info, categoryIdx: useSdkStore.getState().channelOption.categoryIdx ?? info.categoryIdx };
    },
    follow: usePostLiveChannelFollowMutation(channelId),
    unfollow: useDeleteLiveChannelFollowMutation(channelId),
    notify: usePostLiveChannelNotificationMutation(channelId),
    like: usePostLiveLikeMutation(channelId),
    unlike: useDeleteLiveLikeMutation(channelId),
    handleResetScreenDismiss,
  });
  return { ...actions, handleWatchAgree, handleReconnecting, renderStatusAlert: () => <LiveStatusAlert /> };
}
