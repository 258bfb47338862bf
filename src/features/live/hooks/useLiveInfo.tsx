import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  useDeleteLiveChannelFollowMutation,
  usePostLiveChannelFollowMutation,
  usePostLiveChannelNotificationMutation,
} from '@/api/queries/relations';
import { useDeleteLiveLikeMutation, usePostLiveLikeMutation } from '@/api/queries/streams';
import { Alert } from '@/components/alerts/Alert';
import { useToast } from '@/design/toast/useToast';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { createPressLimit } from '@/features/player/hooks/createPressLimit';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import type { NavigationRequest } from '@/navigation/NavigationEventEmitter';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { LiveStatusAlert } from '../components/LiveStatusAlert';
import { useLiveCategory } from './useLiveCategory';
import { useLiveOpenLoginModalControls } from './useLiveOpenLoginModalControls';
import { usePlayerAlert } from './usePlayerAlert';

interface Options {
  /** Hides the controls before another screen opens. */
  handleResetScreenDismiss?: () => void;
}

const BELL_LIMIT = { presses: 10, within: 10_000, pause: 6000 };

/** What the relay says of the viewer. Neither is taken back while the view is open. */
function useRelayRefusals() {
  const liveStatus = useSdkStore((state) => state.liveStatus);
  useEffect(() => {
    const { updateLiveInfo } = useLiveInfoStore.getState();
    if (liveStatus === 'BLACK') updateLiveInfo('isBlock', true);
    if (liveStatus === 'FORCED_LOGOUT' || liveStatus === 'VIEWER_SUSPENDED') updateLiveInfo('isOffForce', true);
  }, [liveStatus]);
}

/** What the viewer can do with the stream and its channel. The live screen calls it once; it also runs the alerts. */
export function useLiveInfo({ handleResetScreenDismiss }: Options = {}) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { navigate } = useNavigationEvent();
  const { onCheckLoginUser, handOver, handlePIPModePlayerScreen } = useLiveOpenLoginModalControls();
  const channelId = useLiveInfoStore((state) => state.channelId);
  const [isUnfollowing, setIsUnfollowing] = useState(false);
  const [mayPressBell] = useState(() => createPressLimit(BELL_LIMIT));

  useLiveCategory();
  useRelayRefusals();
  const alertAnswers = usePlayerAlert();

  const follow = usePostLiveChannelFollowMutation(channelId, {
    onSuccess: () => addToast({ message: t('live.followSuccessToastMsg') }),
  });
  const unfollow = useDeleteLiveChannelFollowMutation(channelId, {
    onSuccess: () => addToast({ message: t('live.followCancelCompleteToastMsg') }),
  });
  const like = usePostLiveLikeMutation(channelId);
  const unlike = useDeleteLiveLikeMutation(channelId);
  const notify = usePostLiveChannelNotificationMutation(channelId);

  /** The stream goes on as the mini player. */
  const leaveFor = (screen: NavigationRequest) => {
    handleResetScreenDismiss?.();
    return handOver(() => {
      handlePIPModePlayerScreen();
      navigate(screen);
    });
  };

  const handlers = useStableHandlers({
    ...alertAnswers,
    async handleFollow() {
      if (!(await onCheckLoginUser())) return;
      if (useLiveInfoStore.getState().isFollow) setIsUnfollowing(true);
      else if (!follow.isPending) follow.mutate(channelId);
    },
    async handleLike() {
      if (!(await onCheckLoginUser())) return false;
      const { isLike, idx } = useLiveInfoStore.getState();
      if (!like.isPending && !unlike.isPending) (isLike ? unlike : like).mutate(idx);
      return true;
    },
    async handleAlarm() {
      if (!(await onCheckLoginUser())) return;
      if (!mayPressBell(Date.now())) addToast({ message: t('vod.settingAlarmAgainTryToastMsg') });
      else notify.mutate({ channelId, isNotifyBan: !useLiveInfoStore.getState().isNotifyBan });
    },
    handleChannelInfoPress: (channelId: string, channelProfile?: string, channelNickname?: string) =>
      leaveFor({
        action: 'push',
        navigateName: DirectRoutes.CHANNEL_DETAIL,
        params: { channelId, channelProfile, channelNickname },
      }),
    handleCategoryPress: () =>
      leaveFor({
        action: 'navigate',
        navigateName: DirectRoutes.CATEGORY_DETAIL,
        params: { item: { idx: useLiveInfoStore.getState().categoryIdx } },
      }),
    handleTagPress: (tagValue: string) =>
      leaveFor({
        action: 'navigate',
        navigateName: DirectRoutes.SEARCH_RESULT_TAG,
        params: { tagType: 'default', tagValue },
      }),
  });

  return {
    ...handlers,
    renderFollowAlert: () => (
      <Alert
        visible={isUnfollowing}
        title={t('live.followCancelAlertTitleMsg')}
        desc={t('live.followCancelAlertDescription')}
        buttonType="b"
        noButtonTitle={t('common.noButtonTitle')}
        yesButtonTitle={t('common.yesButtonTitle')}
        onConfirm={() => unfollow.mutate(channelId)}
        onClose={() => setIsUnfollowing(false)}
      />
    ),
    renderStatusAlert: () => <LiveStatusAlert />,
  };
}
