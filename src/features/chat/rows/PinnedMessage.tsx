import { useSubscribeEmoticon } from '../useSubscribeEmoticon';
import { MessageText } from './MessageText';

interface PinnedMessageProps {
  channelId: string;
  text: string;
}

/** The message that is pinned in a channel's chat, to stand within a `Text`. */
export function PinnedMessage({ channelId, text }: PinnedMessageProps) {
  const { getSubscribeEmoticonUrl } = useSubscribeEmoticon({ channelId });
  return (
    <MessageText
      type="body/b_sm_r"
      color="label/labelSecondary"
      text={text}
      getSubscribeEmoticonUrl={getSubscribeEmoticonUrl}
    />
  );
}
