import { useGetSubscribeBadgeList } from '@/api/queries/items';
import type { ChatLook } from '../rows/BcChatUserMsg';
import { useSubscribeEmoticon } from '../useSubscribeEmoticon';
import { BcChatList } from './BcChatList';

interface Props extends Pick<ChatLook, 'isChatTranslation' | 'handleChatUserProfileModal'> {
  channelId: string;
}

/** The chat list with the emoticons and badges that the channel gives its subscribers. */
export function ChannelChatList({ channelId, ...list }: Props) {
  const { data: subscribeStyleInfo } = useGetSubscribeBadgeList(channelId);
  const { getSubscribeEmoticonUrl } = useSubscribeEmoticon({ channelId });
  return (
    <BcChatList {...list} subscribeStyleInfo={subscribeStyleInfo} getSubscribeEmoticonUrl={getSubscribeEmoticonUrl} />
  );
}
