/** The streamer's notice and rule for the channel's live chat. */
export interface ChannelChatRule {
  isChatNotice: boolean;
  chatNotice: string;
  isChatRule: boolean;
  chatRule: string;
}

export interface ChatBan {
  channelId: string;
  nickname: string;
}

export interface ChatBanPage {
  chatBanList: ChatBan[];
  totalCnt: number;
  currentPage: number;
  limit: number;
}

export interface ChatBanSearch {
  searchChatBanList: (ChatBan & { isChatBan: boolean })[];
}

interface ChatBanWord {
  /** The channel that forbade the word. */
  actionChannelId: string;
  chatBanWord: string;
  createDate: string;
}

export interface ChatBanWordList {
  getChatBanWordList: ChatBanWord[];
}

/** A chat line of one participant in one broadcast, as the studio collects them. */
interface CollectedChat {
  id: number;
  channelId: string;
  userNickname: string;
  message: string;
  subscribeMonth: number;
  /** Bits: 1 admin, 2 streamer, 4 manager, 8 active viewer, 32 sponsor. */
  userLevel: number;
}

export interface CollectedChatPage {
  list: CollectedChat[];
  totalCount: number;
  currentPage: number;
  totalPage: number;
}
