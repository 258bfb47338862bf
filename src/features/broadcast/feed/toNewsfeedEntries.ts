import type { ChannelNewsfeedEntry } from '@/api/records/channel';
import type { NewsfeedEntry } from '@/features/chat/useSdkStore';

/** A ban that was lifted is no news. */
function toEntry({ type, viewerChannel, message, createDate }: ChannelNewsfeedEntry): NewsfeedEntry[] {
  const viewerInfo = { viewerId: viewerChannel.channelId, chatNickname: viewerChannel.nickname, level: 0 };
  if (type === 'black') return message.actionType ? [{ type: 'BLACKLIST', viewerInfo, createDate }] : [];
  if (type === 'banChat') {
    return message.actionType ? [{ type: 'CHAT_BLOCK', viewerInfo, action: true, createDate }] : [];
  }
  if (type === 'subscribe') {
    const subscriber = { ...viewerInfo, subscribeMonth: message.subMonth };
    return [{ type: 'SUBSCRIBE', viewerInfo: subscriber, additional: '', createDate }];
  }
  return [{ type: 'GEMS', viewerInfo, count: message.gemCount ?? 0, additional: '', createDate }];
}

/** Turns the server's news of the channel into the form in which the chat relay brings later news. */
export const toNewsfeedEntries = (history: ChannelNewsfeedEntry[]) => history.flatMap(toEntry);
