import type { ChannelOptions, ChatMessageData, ChatViewerInfo } from '@/features/chat/relay/protocol';

/**
 * What the relay asks about members and channels. It keeps no copy: each answer holds for the moment, and whoever
 * changes something here tells the relay afterwards, so that it can tell the room.
 */
export interface RelayWorld {
  /** The channel of the member who holds this access token; nothing once it has expired. */
  memberOf(token: string): string | undefined;
  /** Nothing for a channel that does not exist. */
  options(channelId: string): ChannelOptions | undefined;
  /** A member as the chat of this channel shows them: nickname, roles, months, places among the sponsors. */
  viewerInfo(channelId: string, viewerId: string): ChatViewerInfo;
  isBlacklisted(channelId: string, viewerId: string): boolean;
  isChatBanned(channelId: string, viewerId: string): boolean;
  forbiddenWords(channelId: string): string[];
  /** The sponsors in the order of their rank. */
  ranking(channelId: string, period: 'weekly' | 'monthly'): ChatViewerInfo[];
  /** Members who are always there, and the keywords of the emoticons that they use. */
  regulars(channelId: string): { viewerIds: string[]; language: string; emoticons: string[] };
  /** Notes a device that watches the running stream. */
  countVisitor(channelId: string, clientId: string, viewerId: string): void;
  /** Takes an accepted chat for the replay and the collected messages. */
  keepChat(channelId: string, chat: ChatMessageData): void;
}
