import { ChannelChatList } from '@/features/chat/chatPanel';
import { useChatVisit } from '@/features/chat/useChatVisit';

const channelId = 'ann';

/** The chat of a running stream, without anything around it. */
export default function ChatList() {
  useChatVisit({ channelId });
  return <ChannelChatList channelId={channelId} isChatTranslation />;
}
