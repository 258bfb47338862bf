/** The providers a member may sign in with, spelled as in the request paths. */
export type SocialPlatform = 'google' | 'apple' | 'facebook' | 'line' | 'twitter' | 'zavaziruv';

/** `CHANNEL_STATUS_BLACK`: the service has blocked the channel; `CHANNEL_STATUS_INACTIVE`: it was deleted. */
export type ChannelStatus = 'CHANNEL_STATUS_ACTIVE' | 'CHANNEL_STATUS_BLACK' | 'CHANNEL_STATUS_INACTIVE';

export interface UserInfo {
  userNumber: number;
  email: string;
  birthday: string;
  signUpDate: string;
  /** Absent for an e-mail account. */
  socialPlatform?: SocialPlatform;
  /** 1 an ordinary member, 2 one who may watch hidden videos. */
  userRole: number;
  isAdult: boolean;
}

/** The channel through which the member acts at present. */
export interface UserChannel {
  channelId: string;
  nickname: string;
  channelProfileImg: string;
  channelStatus: ChannelStatus;
  channelMessage: string;
  /** The nickname may be changed again from this moment; absent when it may be changed now. */
  changeNicknameDate?: string;
  isAgreeStreamServiceTerms: boolean;
}

export interface MeInfo {
  user: UserInfo;
  channel: UserChannel;
  /** Gem balance. */
  wallet: number;
}

export interface TokenPair {
  /** A JSON Web Token with `exp` in seconds. */
  accessToken: string;
  refreshToken: string;
}

/** The reply of a switch to, a creation and a deletion of a channel: the channel that is current from now on. */
export interface ChannelSwitchResult extends TokenPair {
  userInfo: UserInfo;
  channel: UserChannel;
}

/** The reply of every sign-in and sign-up. */
export type SignInResult = ChannelSwitchResult;

/** The provider's account belongs to no member yet. */
export interface NewSocialAccount {
  /** Sent back with the social sign-up. */
  socialToken: string;
  socialEmail?: string;
}

export type SocialSignInResult = SignInResult | NewSocialAccount;

export interface AccountSuspension {
  /** Days; 99999 means for good. */
  blockDayType: number;
  blockEndDate: string;
  blockReasonContent: string;
}

export interface ChannelSuspension extends AccountSuspension {
  nickname: string;
}

export interface SavedLocale {
  userLangCode: string;
  userRegionCode: string;
}

/** One sign-in of the member on a device. */
export interface LoginHistoryEntry {
  idx: number;
  clientId: string;
  /** 1 desktop, 2 phone, 3 mobile web. */
  deviceType: number;
  recentlyAccessDate: string;
  countryCode: string;
  osName: string;
  osVersion: string;
  browserName: string;
  platformName: string;
  platformVersion: string;
  deviceModel: string;
  /** Still signed in. */
  isAllow: boolean;
}

export interface UnregisterReason {
  idx: number;
  question: string;
  code: number;
}

export interface MemberChannelEntry {
  channelId: string;
  nickname: string;
  channelProfileImg: string;
  channelStatus: ChannelStatus;
  followerCount: number;
  subscriberCount: number;
  createDate: string;
  /** The account's default channel, which cannot be deleted. */
  isRepresentative: boolean;
}

export interface MemberChannelList {
  channel: MemberChannelEntry[];
  /** When the member last created a channel. */
  lastCreatedDate: string;
}
