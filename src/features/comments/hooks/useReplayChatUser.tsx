import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ApiFailure } from '@/api/records/errors';
import { useGetVodChatUserChannelInfoQuery } from '@/api/queries/channels';
import { usePostChatReportMutation } from '@/api/queries/chat';
import { useDeleteVodChatUserFollowMutation, usePostVodChatUserFollowMutation } from '@/api/queries/relations';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useUserStore } from '@/stores/useUserStore';
import { BottomModalVodChatUserProfile } from '../sheets/BottomModalVodChatUserProfile';
import { isMe, isSame } from '../state/ownership';
import type { MemberAction } from './useCommentActions';
import { useQuestion } from './useQuestion';

/** A pressed message of the replayed chat, and its author. */
export interface ReplayChatUser {
  /** The message's number. */
  id: number;
  channelId: string;
  nickName: string;
  chatContent: string;
}

const nobody: ReplayChatUser = { id: 0, channelId: '', nickName: '', chatContent: '' };

interface Options {
  /** Whose video it is. */
  channelId: string;
  checkLogin: (action: MemberAction) => void;
}

/** What a viewer does about somebody in the chat of a recorded stream. */
export function useReplayChatUser({ channelId, checkLogin }: Options) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const followOnce = useOneAtATime();
  const reportOnce = useOneAtATime();
  const ownChannelId = useUserStore(({ channel }) => channel?.channelId);
  const card = useRef<SheetHandle>(null);
  const [chatUser, setChatUser] = useState(nobody);
  const { ask, renderQuestion } = useQuestion();
  const { data, isLoading } = useGetVodChatUserChannelInfoQuery(chatUser.channelId);
  const isFollow = data?.myChannelRelatedInfo.isFollow;

  const tell = (text: string) => addToast({ message: t(text) });
  const follow = usePostVodChatUserFollowMutation(chatUser.channelId);
  const unfollow = useDeleteVodChatUserFollowMutation(chatUser.channelId);
  const report = usePostChatReportMutation();

  const change = (send: () => Promise<unknown>, text: string) =>
    void followOnce(() => send().then(() => tell(text)), chatUser.channelId);
  const followNow = () => change(() => follow.mutateAsync(chatUser.channelId), 'vod.followSuccessToastMsg');

  const sendReport = () =>
    reportOnce(
      () =>
        report
          .mutateAsync({
            chatNumber: chatUser.id,
            params: {
              streamerChannelId: channelId,
              reportedChannelId: chatUser.channelId,
              reportedChatContent: chatUser.chatContent,
              reportedChatType: 2,
            },
          })
          .then(
            () => tell('vod.vodReportSuccessToastMsg'),
            ({ code }: ApiFailure) =>
              tell(code === 'CHA30049' ? 'vod.vodReportAlreadyToastMsg' : 'vod.vodReportErrorToastMsg'),
          ),
      chatUser.id,
    );
  const askReport = () => ask('REPORT_CHAT', () => void sendReport());

  return {
    closeCard: () => card.current?.close(),
    ...useStableHandlers({
      handleVodChatUserProfileModal(target: ReplayChatUser) {
        setChatUser(target);
        void client.invalidateQueries({ queryKey: ['vod-chat-user-channel-info', target.channelId] });
        card.current?.present();
      },
    }),
    renderBottomModalVodChatUserProfile: () => (
      <BottomModalVodChatUserProfile
        ref={card}
        nickName={chatUser.nickName}
        channelId={chatUser.channelId}
        profileUri={data?.streamerChannelInfo.channelProfileImg}
        isFollow={isFollow}
        isLoading={isLoading}
        isMyChannel={isSame(ownChannelId, chatUser.channelId)}
        isStreamer={isSame(ownChannelId, channelId)}
        onClickFollow={() =>
          checkLogin({
            asks: false,
            onLogin() {
              if (!isFollow) return followNow();
              ask('CANCEL_FOLLOW', () =>
                change(() => unfollow.mutateAsync(), 'vod.followCancelCompleteToastMsg'),
              );
            },
            onSuccessAuth: () => !isMe(chatUser.channelId) && followNow(),
          })
        }
        onClickChatReport={() =>
          checkLogin({
            asks: true,
            onLogin: askReport,
            onSuccessAuth: () => !isMe(chatUser.channelId) && askReport(),
          })
        }
      />
    ),
    renderChatAlert: renderQuestion,
  };
}
