import { Text } from '@/design/Text';
import { toPieces } from '../emoticons/emoticonText';
import { useSubscribeEmoticon } from '../useSubscribeEmoticon';
import { getLineStyle, MessageBody } from './MessageBody';

interface PinnedMessageProps {
  channelId: string;
  text: string;
}

/** The message that is pinned in a channel's chat, to stand within a `Text`. */
export function PinnedMessage({ channelId, text }: PinnedMessageProps) {
  const { getSubscribeEmoticonUrl } = useSubscribeEmoticon({ channelId });
  const pieces = toPieces(text);
  return (
    <Text type="body/b_sm_r" color="label/labelSecondary" style={getLineStyle(pieces)}>
      <MessageBody pieces={pieces} getSubscribeEmoticonUrl={getSubscribeEmoticonUrl} />
    </Text>
  );
}
