export interface SubscribeInfo {
  /** Badge of each month step, counted from 0. */
  subscribeBadgeList: { badgeImgUrl: string; badgeMonth: number }[];
  subscribeEmoticonList?: SubscribeEmoticon[];
}

export interface SubscribeEmoticon {
  emoticonKeyword: string;
  emoticonImgUrl: string;
}

/** How subscribers of a channel look in its chat. */
export interface SubscribeStyleInfo {
  /** A hexadecimal colour, or the name of a chat colour of the design. */
  subNickColor: string;
  BadgeInfo: { subMonth: number; badgeUrl: string }[];
}

export interface SubscribeStatus {
  isMonthlySubscription: boolean;
  isActiveSubscribe: boolean;
  /** Another channel of the same account subscribes. */
  isSubByOtherChannel: boolean;
}

/** A refusal arrives as a success whose `code` begins with "ITE". */
export interface ItemPolicyResult {
  statusCode: number;
  code: string;
  message: string;
}

/** A subscription of the member to one channel, possibly over several purchases. */
export interface SubscribeHistoryRecord {
  subscribeIdx: number;
  profileImgUrl: string;
  fromChannelId: string;
  toChannelId: string;
  toChannelName: string;
  usingSubscription: number;
  startSubscribeDate: string;
  endSubscribeDate: string;
  /** Bought periods that have not begun. */
  waitSubscriptionCount: number;
  subMonth: number;
  /** False: hidden, the member enters the channel as an ordinary viewer. */
  subActive: boolean;
  cost: number;
  payCurrency: string;
  isRegularSubscription: boolean;
}

export interface SubscribeHistoryPage {
  total: number;
  subscribeHistoryList: SubscribeHistoryRecord[];
}

/** One purchase of a subscription. */
export interface SubscribeDetailRecord {
  idx: number;
  payDate: string;
  /** How many days the purchase lasts. */
  subTerm: number;
  isRegularSub: boolean;
  price: number;
  payCurrency: string;
  orderNo: string;
  /** 0 used up, 1 in use, 2 waiting, 3 cancelled. */
  status: number;
  subStartDate: string;
  subEndDate: string;
  cancelDate: string;
  pg: string;
}

export interface SubscribeDetailPage {
  total: number;
  subscribeHistory?: SubscribeHistoryRecord;
  subscriptionHistoryList: SubscribeDetailRecord[];
}

export interface ItemRankEntry {
  rank: number;
  channelNickName: string;
  /** Gems given in the week or month. */
  score: number;
}

export interface ItemRanking {
  weeklyRank: ItemRankEntry[];
  monthlyRank: ItemRankEntry[];
}
