import { useGetSubscribeBadgeList } from '@/features/billing/itemQueries';
import { BcChatList } from '@/features/chat/chatPanel';
import { useChatBuffer } from '@/features/chat/state/useChatBuffer';
import { useChatVisit } from '@/features/chat/useChatVisit';
import { useSubscribeEmoticon } from '@/features/chat/useSubscribeEmoticon';

const channelId = 'ann';

/** The chat of a running stream, without anything around it. */
export default function ChatList() {
  useChatVisit({ channelId });
  useChatBuffer();
  const { data: subscribeStyleInfo } = useGetSubscribeBadgeList(channelId);
  const { getSubscribeEmoticonUrl } = useSubscribeEmoticon({ channelId });
  return (
    <BcChatList
      subscribeStyleInfo={subscribeStyleInfo}
      getSubscribeEmoticonUrl={getSubscribeEmoticonUrl}
      isChatTranslation
    />
  );
}
