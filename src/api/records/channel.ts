export type SocialPlatformLink = 'YOUTUBE' | 'FACEBOOK' | 'INSTAGRAM' | 'X' | 'OTHER';

export interface SocialLinkEntry {
  socialPlatform: SocialPlatformLink;
  socialLink: string;
}

interface ChannelBanner {
  bannerImgLink: string;
  bannerHyperLink: string;
}

interface StreamerChannelInfo {
  channelId: string;
  nickname: string;
  channelProfileImg: string;
  channelMessage: string;
  totalFollowerCount: number;
  /** 2: the service's administrators see the chat manager tools here. */
  channelRole: number;
  adBanner?: ChannelBanner[];
  socialLink?: SocialLinkEntry[];
}

/** What the signed-in member is to a channel; all false for guests. */
export interface MyChannelRelatedInfo {
  isFollow: boolean;
  /** Live-start notifications are switched off. */
  isNotifyBan: boolean;
  isSubscriber: boolean;
  isBlock: boolean;
  isStreamer: boolean;
  isAgreeChatRule: boolean;
  isManager: boolean;
  isAdmin: boolean;
  isBanChat: boolean;
}

/** One channel as the signed-in member sees it. */
export interface ChannelInfo {
  streamerChannelInfo: StreamerChannelInfo;
  myChannelRelatedInfo: MyChannelRelatedInfo;
}

/** The member's current channel; empty for guests. */
export interface OwnChannelInfo {
  channelId: string;
  socialLinkList: SocialLinkEntry[];
}

/** A channel in the member's blocked and not-interested lists, with the time of the mark. */
export interface MarkedChannel {
  channelId: string;
  nickname: string;
  channelProfileImg: string;
  createDate: string;
}

export interface BlockedChannelPage {
  getBlockChannelList: MarkedChannel[];
  totalCnt: number;
  currentPage: number;
}

export interface NotInterestedChannelPage {
  getRecommendBanChannelList: MarkedChannel[];
  totalCnt: number;
  currentPage: number;
}

export interface ChannelManagerList {
  channelManagerList: { channelId: string; nickname: string }[];
}

export interface ReportReason {
  reportReasonIdx: number;
  content: string;
}

/** The last reason of the list is the one that takes free text. */
export interface ReportReasonList {
  reportReasonList: ReportReason[];
}

/** The pinned chat message of a running stream, which `StreamDetail` lacks. */
export interface ChannelStream {
  pickChatLogIdentity: string;
  pickChatMessage: string;
}

export interface ChannelNewsfeedEntry {
  type: 'black' | 'banChat' | 'subscribe' | 'gem';
  viewerChannel: { channelId: string; nickname: string };
  message: { actionType?: boolean; subMonth?: number; gemCount?: number };
  createDate: string;
}
