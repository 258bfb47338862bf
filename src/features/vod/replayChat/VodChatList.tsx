import { memo } from 'react';
import { FollowingArea } from '@/features/chat/chatPanel';
import { cutAroundEmoticons, getLineStyle, MessageBody } from '@/features/chat/emoticonText';
import { useSubscribeEmoticon } from '@/features/chat/useSubscribeEmoticon';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import type { ReplayMessage } from './replayChat';
import { useVodChatList } from './useVodChatList';
import type { ReplayChatTarget } from './VodChatUserMsg';
import { VodChatUserMsg } from './VodChatUserMsg';

interface Props {
  /** A press on an author's name. */
  handleChatUserProfileModal: (target: ReplayChatTarget) => void;
}

interface RowProps extends Props {
  message: ReplayMessage;
  getSubscribeEmoticonUrl: (keyword: string) => string;
}

const Row = memo(function Row({ message, getSubscribeEmoticonUrl, handleChatUserProfileModal }: RowProps) {
  const pieces = cutAroundEmoticons(message.message);
  return (
    <VodChatUserMsg
      id={message.key}
      channelId={message.userId}
      chatNickname={message.userNickname}
      userLevel={message.userLevel}
      chatMessage={message.message}
      handleChatUserProfileModal={handleChatUserProfileModal}
      lineStyle={getLineStyle(pieces)}
    >
      <MessageBody pieces={pieces} getSubscribeEmoticonUrl={getSubscribeEmoticonUrl} />
    </VodChatUserMsg>
  );
});

/** What was said while the video was on the air, in step with it. */
export function VodChatList({ handleChatUserProfileModal }: Props) {
  const { chatList } = useVodChatList();
  const channelId = useVodInfoStore((state) => state.channelId);
  const { getSubscribeEmoticonUrl } = useSubscribeEmoticon({ channelId });
  const handlers = useStableHandlers({ handleChatUserProfileModal });
  return (
    <FollowingArea
      items={chatList}
      renderItem={(message) => <Row {...handlers} {...{ message, getSubscribeEmoticonUrl }} />}
    />
  );
}
