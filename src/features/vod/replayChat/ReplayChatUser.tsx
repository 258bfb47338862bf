import { useQueryClient } from '@tanstack/react-query';
import type { Ref } from 'react';
import { useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetVodChatUserChannelInfoQuery } from '@/api/queries/channels';
import { useDeleteVodChatUserFollowMutation, usePostVodChatUserFollowMutation } from '@/api/queries/relations';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useChatUserActions } from '@/features/chat/chatRoom';
import { useVideoLogin } from '@/features/comments/videoComments';
import { useUserStore } from '@/stores/useUserStore';
import { BottomModalVodChatUserProfile } from './BottomModalVodChatUserProfile';
import type { ReplayChatTarget } from './VodChatUserMsg';

export interface ReplayChatUserHandle {
  present: (target: ReplayChatTarget) => void;
}

const nobody: ReplayChatTarget = { id: 0, channelId: '', nickName: '', chatContent: '' };

interface Props {
  ref?: Ref<ReplayChatUserHandle>;
  /** Whose video it is. */
  streamerChannelId: string;
}

/** The card of whoever was pressed in the chat of a recorded stream, and what the viewer can do about them. */
export function ReplayChatUser({ ref, streamerChannelId }: Props) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const ownChannelId = useUserStore(({ channel }) => channel?.channelId);
  const card = useRef<SheetHandle>(null);
  const [target, setTarget] = useState(nobody);
  const { channelId, nickName } = target;
  const { data: info, isLoading } = useGetVodChatUserChannelInfoQuery(channelId);
  const isFollow = info?.myChannelRelatedInfo.isFollow;

  useImperativeHandle(
    ref,
    () => ({
      present(target) {
        setTarget(target);
        void client.invalidateQueries({ queryKey: ['vod-chat-user-channel-info', target.channelId] });
        card.current?.present();
      },
    }),
    [client],
  );

  const { toggleFollow, followNow, askReport, renderUserAlert } = useChatUserActions({
    texts: 'vod',
    streamerChannelId,
    user: target,
    isFollow,
    follow: usePostVodChatUserFollowMutation(channelId).mutateAsync,
    unfollow: useDeleteVodChatUserFollowMutation(channelId).mutateAsync,
    toReportFailure: ({ code }) =>
      t(code === 'CHA30049' ? 'vod.vodReportAlreadyToastMsg' : 'vod.vodReportErrorToastMsg'),
  });

  const checkLogin = useVideoLogin(() => card.current?.close());
  /** After the sign-in a guest may turn out to be the author of the pressed message; then nothing is done. */
  const asMember = (onLogin: () => void, act: () => void) => () =>
    checkLogin({
      onLogin,
      onSuccessAuth: () => useUserStore.getState().channel?.channelId !== channelId && act(),
    });

  return (
    <>
      <BottomModalVodChatUserProfile
        ref={card}
        nickName={nickName}
        channelId={channelId}
        profileUri={info?.streamerChannelInfo.channelProfileImg}
        isFollow={isFollow}
        isLoading={isLoading}
        isMyChannel={ownChannelId === channelId}
        isStreamer={ownChannelId === streamerChannelId}
        onClickFollow={asMember(toggleFollow, followNow)}
        onClickChatReport={asMember(askReport, askReport)}
      />
      {renderUserAlert()}
    </>
  );
}
