import type { ChannelOptions, ChatMessageData } from '@/features/chat/relay/protocol';
import type { RelayWorld } from './world';

const levels: Record<string, number> = { ann: 2, mod: 4 };

/** The channel "ann" with its manager "mod". Every name is a member, and "token-" before it the member's token. */
export function createTestWorld() {
  const options: ChannelOptions = {
    isLive: true,
    isAdult: false,
    title: 'Soup',
    categoryIdx: 3,
    iceStatus: 0,
    isPermitIceModeToManager: true,
    chatNotice: '',
    chatRule: '',
    pickChatMessage: '',
    pickChatIdentity: '',
  };
  const state = {
    options,
    blacklist: new Set<string>(),
    chatBans: new Set<string>(),
    forbiddenWords: [] as string[],
    regulars: [] as string[],
    kept: [] as ChatMessageData[],
  };
  const world: RelayWorld = {
    memberOf: (token) => /^token-(\w+)$/.exec(token)?.[1],
    options: (channelId) => (channelId === 'ann' || channelId === 'bob' ? state.options : undefined),
    viewerInfo: (channelId, viewerId) => ({
      viewerId,
      chatNickname: `${viewerId}_nick`,
      level: channelId === 'ann' ? (levels[viewerId] ?? 8) : 8,
    }),
    isBlacklisted: (_, viewerId) => state.blacklist.has(viewerId),
    isChatBanned: (_, viewerId) => state.chatBans.has(viewerId),
    forbiddenWords: () => state.forbiddenWords,
    ranking: (channelId) => [{ ...world.viewerInfo(channelId, 'cleo'), weeklyTopRank: 1, weeklyTopPoint: 500 }],
    regulars: () => ({ viewerIds: state.regulars, language: 'EN', emoticons: ['smile'] }),
    countVisitor: () => undefined,
    keepChat: (_, chat) => state.kept.push(chat),
  };
  return { world, state };
}
