import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Alert } from '@/components/alerts/Alert';
import { useToast } from '@/design/toast/useToast';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import type { NavigationRequest } from '@/navigation/NavigationEventEmitter';
import { DirectRoutes } from '@/navigation/routes';
import type { createLoginGate } from './createLoginGate';
import { createPressLimit } from './hooks/createPressLimit';
import { BELL_LIMIT } from './limits';

/** A request that shows its change at once, and takes it back by itself when the server refuses. */
interface Change<Variables> {
  isPending: boolean;
  mutate: (variables: Variables) => void;
  mutateAsync: (variables: Variables) => Promise<unknown>;
}

interface Content {
  /** The number of the stream or the video, to which likes go. */
  idx: number;
  categoryIdx: number;
  isLike: boolean;
  isFollow: boolean;
  isNotifyBan: boolean;
  /** Nobody begins to follow a channel from a video that is hidden. */
  isHidden?: boolean;
}

interface Options {
  gate: ReturnType<typeof createLoginGate>;
  /** Whether the texts speak of a stream or of a video. */
  texts: 'live' | 'vod';
  channelId: string;
  /** What is being watched, as it is known at a press. */
  getContent: () => Content;
  follow: Change<string>;
  unfollow: Change<string>;
  notify: Change<{ channelId: string; isNotifyBan: boolean }>;
  like: Change<number>;
  unlike: Change<number>;
  /** Hides the controls before another screen opens. */
  handleResetScreenDismiss?: () => void;
}

export type ChannelActions = ReturnType<typeof useChannelActions>['actions'];

/**
 * What a viewer can do with a stream or a video and its channel, and the ways from there to other screens. A press does
 * nothing while the one before it is still on its way to the server.
 */
export function useChannelActions(options: Options) {
  const { gate, texts, channelId, getContent, follow, unfollow, notify, like, unlike } = options;
  const { t } = useTranslation();
  const { addToast } = useToast();
  const [isUnfollowing, setIsUnfollowing] = useState(false);
  const [mayPressBell] = useState(() => createPressLimit(BELL_LIMIT));

  const followOnce = useOneAtATime();

  const changeFollow = async (change: Change<string>, text: string) => {
    await change.mutateAsync(channelId);
    addToast({ message: t(`${texts}.${text}`) });
  };

  const leaveFor = (screen: NavigationRequest) => {
    options.handleResetScreenDismiss?.();
    return gate.leaveFor(screen);
  };

  const handlers = useStableHandlers({
    leaveFor,
    async handleFollow() {
      if (!(await gate.onCheckLoginUser())) return;
      void followOnce(async () => {
        const { isFollow, isHidden } = getContent();
        if (isHidden) return;
        if (isFollow) setIsUnfollowing(true);
        else await changeFollow(follow, 'followSuccessToastMsg');
      }, channelId);
    },
    /** Answers whether the like changes. */
    async handleLike() {
      if (like.isPending || unlike.isPending || !(await gate.onCheckLoginUser())) return false;
      const { isLike, idx } = getContent();
      (isLike ? unlike : like).mutate(idx);
      return true;
    },
    async handleAlarm() {
      if (notify.isPending || !(await gate.onCheckLoginUser())) return;
      if (!mayPressBell(Date.now())) addToast({ message: t('vod.settingAlarmAgainTryToastMsg') });
      else notify.mutate({ channelId, isNotifyBan: !getContent().isNotifyBan });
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
        params: { item: { idx: getContent().categoryIdx } },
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
    /** The same handlers as one object that never changes, for memoised views. */
    actions: handlers,
    renderFollowAlert: () => (
      <Alert
        visible={isUnfollowing}
        title={t(`${texts}.followCancelAlertTitleMsg`)}
        desc={t(`${texts}.followCancelAlertDescription`)}
        buttonType="b"
        noButtonTitle={t('common.noButtonTitle')}
        yesButtonTitle={t('common.yesButtonTitle')}
        onConfirm={() => void followOnce(() => changeFollow(unfollow, 'followCancelCompleteToastMsg'), channelId)}
        onClose={() => setIsUnfollowing(false)}
      />
    ),
  };
}
