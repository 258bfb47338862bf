import type { DefaultError, UseMutationResult } from '@tanstack/react-query';
import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import {
  useDeleteChannelMangerMutation,
  useGetChannelMangerQuery,
  useGetChannelStreamQuery,
  usePostChannelBlackListMutation,
  usePostChannelMangerMutation,
} from '@/api/queries/channels';
import { channelCopies } from '@/api/queries/channels';
import { usePostChatBanMutation, usePostChatFixMutation } from '@/api/queries/chat';
import { toFailureText } from '@/api/toFailureText';
import { useToast } from '@/design/toast/useToast';
import type { ChatUserProfileTarget } from '@/features/chat/chatPanel';

interface Options {
  /** The member's own. */
  ownChannelId: string;
  target: ChatUserProfileTarget;
}

interface Outcome {
  /** The key of what the toast says. */
  text: string;
  /** The queries that have another answer now. */
  changed: string[][];
}

/** What only a streamer can do about who wrote a message. Each does nothing while its last request is on its way. */
export function useParticipantActions({ ownChannelId, target }: Options) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const { channelId, nickName: nickname, logIdentity, chatContent } = target;

  const managers = useGetChannelMangerQuery({ limit: 9999, page: 1 });
  const stream = useGetChannelStreamQuery(ownChannelId);
  const isManager = managers.data?.channelManagerList.some((manager) => manager.channelId === channelId);
  const isPinned = logIdentity !== '' && stream.data?.pickChatLogIdentity === logIdentity;

  const appoint = usePostChannelMangerMutation();
  const dismiss = useDeleteChannelMangerMutation();
  const pin = usePostChatFixMutation();
  const ban = usePostChatBanMutation();
  const blacklist = usePostChannelBlackListMutation();

  /** The toast names the person whom the request was about, even if another one is chosen when the answer comes. */
  function send<Body>(
    { isPending, mutate }: Pick<UseMutationResult<unknown, DefaultError, Body>, 'isPending' | 'mutate'>,
    body: Body,
    { text, changed }: Outcome,
  ) {
    if (isPending) return;
    mutate(body, {
      onSuccess() {
        for (const queryKey of changed) void client.invalidateQueries({ queryKey });
        addToast({ message: t(text, { nickname }) });
      },
      onError: (error) => addToast({ message: toFailureText(error) }),
    });
  }

  const person = [channelCopies.stream, channelId];
  return {
    isLoading: managers.isLoading || stream.isLoading,
    toggleManager() {
      if (appoint.isPending || dismiss.isPending) return;
      send(
        isManager ? dismiss : appoint,
        { managerChannelId: channelId },
        {
          text: isManager
            ? 'broadcast.chatUserManagerDismissSuccessToastMsg'
            : 'broadcast.chatUserManagerAppointSuccessToastMsg',
          changed: [['channel-manager'], person],
        },
      );
    },
    togglePin: () =>
      send(
        pin,
        { pickChatLogIdentity: logIdentity, pickChatMessage: chatContent, isFixedChat: !isPinned },
        {
          text: isPinned ? 'broadcast.chatFixDismissToastMsg' : 'broadcast.chatFixSuccessToastMsg',
          changed: [['channel-stream', ownChannelId]],
        },
      ),
    banFromChat: () =>
      send(
        ban,
        { streamerChannelId: ownChannelId, banChannelId: channelId },
        { text: 'broadcast.userNoChatCompleteToastMsg', changed: [person] },
      ),
    blacklist: () =>
      send(
        blacklist,
        { blackChannelId: channelId },
        { text: 'broadcast.userBlockListCompleteToastMsg', changed: [person] },
      ),
  };
}
