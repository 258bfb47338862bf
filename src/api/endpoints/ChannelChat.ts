import { path } from '../http/address';
import { Api } from '../http/Api';
import type { ChannelChatRule, ChatBanPage, ChatBanSearch, ChatBanWordList } from '../records/chat';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

interface ChatPin {
  pickChatLogIdentity: string;
  pickChatMessage: string;
  /** False takes the pin off. */
  isFixedChat: boolean;
}

export interface ChatReport {
  streamerChannelId: string;
  /** The author of the reported message. */
  reportedChannelId: string;
  reportedChatContent: string;
  /** 1 in a live chat, 2 in that of a replay. */
  reportedChatType: 1 | 2;
}

interface ChatBanChange {
  streamerChannelId: string;
  banChannelId: string;
}

interface ChatBanWordChange {
  streamerChannelId: string;
  banWord: string;
}

export interface ChatBanListParams extends Paging {
  channelId: string;
}

export interface ChatBanSearchParams {
  channelId: string;
  search: string;
}

export interface ChatBanWordParams extends Paging {
  channelId: string;
  searchWord?: string;
}

/** What keeps a channel's live chat in order. */
export const ChannelChat = endpoints({
  /** Notice and rule of the member's own channel. */
  getChannelChatRule: () => Api.get<ChannelChatRule>('/channel/chat/rule'),
  /** Notice and rule are saved apart, each with its flag. */
  patchChannelChatRule: (body: Partial<ChannelChatRule>) => Api.patch('/channel/chat/rule', body),
  /** The member accepts a channel's rule. */
  postChatRule: (channelId: string) => Api.post(path`/channel/chat/${channelId}/rule`, { channelId }),
  postChatFix: (body: ChatPin) => Api.post('/channel/chat/fix', body),
  /** True freezes the chat. */
  postChatIce: (body: { streamerChannelId: string; isChatIce: boolean }) => Api.post('/channel/chat/ice', body),
  postChatBlock: (body: { channelId: string; streamerChannelId?: string }) => Api.post('/channel/chat/block', body),
  postChatReport: (chatNumber: number, body: ChatReport) => Api.post(path`/channel/chat/${chatNumber}/report`, body),
  /** Takes a report back. */
  deleteChatReport: (id: number) => Api.post(path`/channel/chat/report/${id}`),
  /** All bans; `getChatBanRecent` gives those of late. */
  getChatBan: (params: ChatBanListParams) => Api.get<ChatBanPage>('/channel/chat/ban', { params }),
  getChatBanRecent: (params: ChatBanListParams) => Api.get<ChatBanPage>('/channel/chat/ban/recent', { params }),
  getChatBanSearch: (params: ChatBanSearchParams) => Api.get<ChatBanSearch>('/channel/chat/ban/search', { params }),
  postChatBan: (body: ChatBanChange) => Api.post('/channel/chat/ban', body),
  deleteChatBan: (body: ChatBanChange) => Api.delete('/channel/chat/ban', body),
  getChatBanWord: (params: ChatBanWordParams) => Api.get<ChatBanWordList>('/channel/chat/ban-word', { params }),
  postChatBanWord: (body: ChatBanWordChange) => Api.post('/channel/chat/ban-word', body),
  deleteChatBanWord: (body: ChatBanWordChange) => Api.delete('/channel/chat/ban-word', body),
});
