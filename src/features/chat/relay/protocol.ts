/**
 * What the application and the chat relay say to each other: JSON texts over one WebSocket, whose address carries
 * `version`, `country` and `clientType`. The client sends one `RelayRequest` a message, the relay lists of
 * `RelayFrame`s, so that a crowded room costs a few messages a second and not one for each chat.
 *
 * Types only: the local service shares this file. Raise the version when one side would misread the other.
 */
export type RelayVersion = 2;

export interface RelayCredentials {
  /** The device's id. */
  clientId: string;
  /** The member's access token, which alone decides who somebody is; empty for a visitor. */
  token: string;
  /** The member's own channel; empty for a visitor. */
  viewerId: string;
}

/** Requests with an `id` are answered under it; a refused `chat` brings an ERROR besides, before its answer. */
export type RelayRequest =
  | ({ type: 'in'; id: number; channelId: string } & RelayCredentials)
  | { type: 'out'; id: number }
  | ({ type: 'changeToken'; id: number } & RelayCredentials)
  | { type: 'ping'; id: number }
  | { type: 'chat'; id: number; text: string }
  | { type: 'getViewerStats' }
  | { type: 'getViewers' };

export type RelayFrame = RelayAnswer | RelayEvent;

interface RelayAnswer {
  type: 'ANSWER';
  id: number;
  result: RelayResult;
}

/** An event as it travels; what a handler gets is the same record. */
export type RelayEvent = { [Name in RelayEventName]: ChatEventPayload<Name> }[RelayEventName];

export interface ChatEventPayload<Name extends RelayEventName = RelayEventName> {
  type: Name;
  result: RelayResult;
  data: RelayEventData[Name];
}

export type RelayEventName = keyof RelayEventData;

/**
 * 0 is success. -1000 unreadable or empty, -2000 chat frozen, -2001 warned for spam, -2002 forbidden word, -2003 not
 * signed in, -2004 not in this channel, -2005 ten minutes of silence for spam, -2006 banned from the chat or channel.
 */
export type RelayResult = 0 | -1000 | -2000 | -2001 | -2002 | -2003 | -2004 | -2005 | -2006;

export interface RelayEventData {
  /** A refusal. A chat that was refused for a forbidden word has a `logIdentity` like any other. */
  ERROR: { logIdentity?: string };
  /** The first event after an entry, for the one who entered. */
  CHANNEL_IN: { logIdentity: string; viewerInfo: ChatViewerInfo };
  /** The relay has put this client out of the channel. */
  CHANNEL_OUT: Record<string, never>;
  CHAT_MESSAGE: ChatMessageData;
  /** All options after an entry, later the changed ones alone. An emptied text arrives as "". */
  CHANNEL_OPTION: { options: Partial<ChannelOptions> };
  /** `endedReason`: 0 ended by the streamer, 1 by force, 2 suspended. */
  CHANNEL_LIVE_STATUS: { status: boolean; endedReason: 0 | 1 | 2 };
  /** `action`: true for a ban from chatting, false when it is lifted. */
  BLOCK_CHAT_MESSAGE: { action: boolean; viewerInfo: ChatViewerInfo };
  ICE_MODE: { status: 0 | 1 };
  /** `action`: true for a new manager, false for a dismissed one. */
  UPDATE_LEVEL: { action: boolean; viewerInfo: ChatViewerInfo };
  /** `additional`: JSON text of `GemsAdditional`. */
  GEMS: { count: number; additional: string; viewerInfo: ChatViewerInfo };
  /** `additional`: JSON text of `SubscribeAdditional`. */
  SUBSCRIBE: { additional: string; viewerInfo: ChatViewerInfo };
  CHANNEL_VIEWERS: { viewerInfos: ChatViewerInfo[] };
  CHANNEL_VIEWER_STATS: { viewerStats: ViewerStats };
  /** In the order of their rank. */
  SPONSER_WEEKLY_RANKING: { viewerInfos: ChatViewerInfo[] };
  SPONSER_MONTHLY_RANKING: { viewerInfos: ChatViewerInfo[] };
  /** `banType`: 0 put on the channel's blacklist, 1 viewing suspended, 2 signed out by force (tells the `clientId`). */
  CHANNEL_BAN: { banType: 0 | 1 | 2; viewerInfo: ChatViewerInfo };
  /** Names that a relay may send and nobody reads; the local one does not. */
  CHANNEL_IN_OTHERS: Record<string, unknown>;
  CHANNEL_OUT_OTHERS: Record<string, unknown>;
  CHANGE_CHAT_NICKNAME: Record<string, unknown>;
  DAZUDU_CHAT: Record<string, unknown>;
}

export interface ChatMessageData {
  /** The number under which a chat is reported. */
  id: number;
  /** 0 a viewer's chat, 1 a notice, 2 a warning. */
  chatType: 0 | 1 | 2;
  /** Unique: the author's channel id, nickname and a running mark, joined by "_". */
  logIdentity: string;
  chatMessage: string;
  viewerInfo: ChatViewerInfo;
}

export interface ChatViewerInfo {
  /** The viewer's own channel; empty for a visitor. */
  viewerId: string;
  chatNickname: string;
  /** Bits: 1 admin, 2 streamer, 4 manager, 8 active viewer, 32 VIP. */
  level: number;
  /** Absent or negative without a subscription; 0 in the first month. */
  subscribeMonth?: number;
  /** Places among the channel's sponsors; absent or 0 for none. */
  weeklyTopRank?: number;
  monthlyTopRank?: number;
  weeklyTopPoint?: number;
  monthlyTopPoint?: number;
  /** The device, told to that device alone. */
  clientId?: string;
  /** In a list of viewers: the channel whose chat they are in. */
  channelId?: string;
}

export interface ChannelOptions {
  isLive: boolean;
  isAdult: boolean;
  title: string;
  categoryIdx: number;
  /** 1 while the chat is frozen. */
  iceStatus: 0 | 1;
  isPermitIceModeToManager: boolean;
  chatNotice: string;
  chatRule: string;
  /** The pinned message and its `logIdentity`. */
  pickChatMessage: string;
  pickChatIdentity: string;
}

export interface GemsAdditional {
  message: string;
}

export interface SubscribeAdditional {
  subDays: number;
  isRegularSubscribe: boolean;
}

type Counts = Record<string, number>;

/** The maps count by client type ("2", "3"), country ("KR") and stream type. */
export interface ViewerStats {
  cumulativeTotalViewers: number;
  currentGuestViewers: number;
  currentLoginViewers: number;
  currentTotalViewers: number;
  cumulativeViewersForClientType: Counts;
  cumulativeViewersForCountry: Counts;
  cumulativeViewersForStreamType: Counts;
  guestViewersForClientType: Counts;
  guestViewersForCountry: Counts;
  guestViewersForStreamType: Counts;
  loginViewersForClientType: Counts;
  loginViewersForCountry: Counts;
  loginViewersForStreamType: Counts;
  totalViewersForClientType: Counts;
  totalViewersForCountry: Counts;
  totalViewersForStreamType: Counts;
}
