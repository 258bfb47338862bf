import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { IcoChatReport } from '@/design/icons';
import { ChatUserCard, ChatUserLine } from '@/features/chat/chatRoom';

interface Props {
  ref?: Ref<SheetHandle>;
  nickName: string;
  channelId: string;
  profileUri?: string;
  isFollow?: boolean;
  isLoading: boolean;
  /** The author is the member. */
  isMyChannel: boolean;
  /** The video is the member's. */
  isStreamer: boolean;
  onClickFollow: () => void;
  onClickChatReport: () => void;
}

/** The card of somebody who wrote in the chat of a recorded stream. */
export function BottomModalVodChatUserProfile({
  ref,
  nickName,
  isLoading,
  isMyChannel,
  isStreamer,
  onClickFollow,
  onClickChatReport,
  ...author
}: Props) {
  const { t } = useTranslation();
  const report = {
    text: t('live.bottomSheetLiveChatUserProfileChatReportText'),
    icon: IcoChatReport,
    onPress: onClickChatReport,
  };
  return (
    <ChatUserCard
      ref={ref}
      isLoading={isLoading}
      head={<ChatUserLine {...author} nickname={nickName} onClickFollow={isMyChannel ? undefined : onClickFollow} />}
      actions={isMyChannel || isStreamer ? [] : [report]}
    />
  );
}
