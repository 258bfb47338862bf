import { useQueryClient } from '@tanstack/react-query';
import type { Ref } from 'react';
import { useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { channelCopies, useGetLiveChatUserChannelInfoQuery } from '@/api/queries/channels';
import { usePostChatBlockMutation, usePostChatReportMutation } from '@/api/queries/chat';
import { useDeleteLiveChatUserFollowMutation, usePostLiveChatUserFollowMutation } from '@/api/queries/relations';
import { toFailureText } from '@/api/toFailureText';
import { Alert } from '@/components/alerts/Alert';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { useUserStore } from '@/stores/useUserStore';
import type { ChatUserProfileTarget } from '../rows/BcChatUserMsg';
import { BottomModalLiveChatUserProfile } from './BottomModalLiveChatUserProfile';
import type { ChatPlace } from './ChatPlace';

/** The pressed message and who wrote it. */
type ChatUserSelection = Omit<ChatUserProfileTarget, 'logIdentity'>;

export interface ChatUserProfileHandle {
  present: (selection: ChatUserSelection) => void;
}

const alerts = {
  CANCEL_FOLLOW: { title: 'live.followCancelAlertTitleMsg', desc: 'live.followCancelAlertDescription' },
  BLOCK_USER: { title: 'live.userBlockAlertTitleMsg', desc: 'live.userBlockAlertDescription' },
  REPORT_USER: { title: 'live.chatReportAlertTitleMsg', desc: 'live.chatReportAlertDescription' },
  LIMIT_BLOCK_USER: { title: 'live.limitChatReportAlertTitleMsg', desc: undefined },
} as const;

const nobody: ChatUserSelection = { id: 0, channelId: '', nickName: '', chatContent: '' };

interface Props extends Pick<ChatPlace, 'onCheckLoginUser' | 'onChatUserProfilePress'> {
  ref?: Ref<ChatUserProfileHandle>;
  /** Whose chat it is. */
  streamerChannelId: string;
}

/** The card of whoever was pressed in the chat, and what the viewer can do about them. */
export function ChatUserProfile({ ref, streamerChannelId, onCheckLoginUser, onChatUserProfilePress }: Props) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const card = useRef<SheetHandle>(null);
  const [selection, setSelection] = useState(nobody);
  const [alertType, setAlertType] = useState<keyof typeof alerts>();
  const { id = 0, channelId, nickName, chatContent } = selection;
  const { data: info, isLoading } = useGetLiveChatUserChannelInfoQuery(channelId);

  useImperativeHandle(
    ref,
    () => ({
      present(selection) {
        if (selection.channelId === useUserStore.getState().channel?.channelId) return;
        void client.invalidateQueries({ queryKey: [channelCopies.liveChatUser] });
        setSelection(selection);
        card.current?.present();
      },
    }),
    [client],
  );

  /** The streamer's own follow button stands under the picture. */
  const refreshStreamer = () => client.invalidateQueries({ queryKey: [channelCopies.stream, channelId] });
  const follow = usePostLiveChatUserFollowMutation(channelId, {
    onSuccess() {
      addToast({ message: t('live.followSuccessToastMsg') });
      void refreshStreamer();
    },
  });
  const unfollow = useDeleteLiveChatUserFollowMutation(channelId, {
    onSuccess() {
      addToast({ message: t('live.followCancelCompleteToastMsg') });
      void refreshStreamer();
    },
  });
  const block = usePostChatBlockMutation({
    onError(error) {
      if (error.code === 'CHA30048') setAlertType('LIMIT_BLOCK_USER');
      else addToast({ message: toFailureText(error) });
    },
  });
  const report = usePostChatReportMutation({
    onSuccess: () => addToast({ message: t('live.liveReportSuccessToastMsg') }),
    onError: (error) => addToast({ message: toFailureText(error) }),
  });

  const confirmations = {
    CANCEL_FOLLOW: () => unfollow.mutate(channelId),
    BLOCK_USER: () =>
      block.mutate(
        { channelId, streamerChannelId },
        {
          // Here, since somebody else may be chosen by then.
          onSuccess() {
            addToast({ message: t('live.userBlockCompleteToastMsg', { nickname: nickName }) });
            card.current?.close();
          },
        },
      ),
    REPORT_USER: () =>
      report.mutate({
        chatNumber: id,
        params: {
          streamerChannelId,
          reportedChannelId: channelId,
          reportedChatContent: chatContent,
          reportedChatType: 1,
        },
      }),
    LIMIT_BLOCK_USER: undefined,
  };

  const asMember = (act: () => void) => () => {
    if (useUserStore.getState().userInfo) return act();
    card.current?.close();
    void onCheckLoginUser();
  };

  return (
    <>
      <BottomModalLiveChatUserProfile
        ref={card}
        nickname={nickName}
        channelId={channelId}
        selectChatUserChannelInfoData={info}
        isLoading={isLoading}
        onClickFollow={asMember(() => {
          if (info?.myChannelRelatedInfo.isFollow) setAlertType('CANCEL_FOLLOW');
          else follow.mutate(channelId);
        })}
        onClickBlockUser={asMember(() => setAlertType('BLOCK_USER'))}
        onClickChatReport={asMember(() => setAlertType('REPORT_USER'))}
        onChatUserProfilePress={
          onChatUserProfilePress &&
          ((...channel) => {
            card.current?.close();
            onChatUserProfilePress(...channel);
          })
        }
      />
      <Alert
        visible={Boolean(alertType)}
        title={alertType && t(alerts[alertType].title)}
        desc={alertType && alerts[alertType].desc && t(alerts[alertType].desc)}
        buttonType={alertType === 'LIMIT_BLOCK_USER' ? 'c' : 'b'}
        onConfirm={alertType && confirmations[alertType]}
        onClose={() => setAlertType(undefined)}
      />
    </>
  );
}
