/** The channel's current stream, or its last one. */
export interface StreamData {
  idx: number;
  broadId: string;
  title: string;
  categoryIdx: number;
  isAdult: boolean;
  languageCode: string;
  languageTag: string;
  regionCode: string;
  /** Sent to the channel's owner alone. */
  streamKey?: string;
  thumbnailUrl: string;
  isLike: boolean;
  likeCnt: number;
  streamStartDate: string;
  recentlyStreamCategoryIdxList: number[];
  /** How many hours the channel has streamed. */
  totalStreamDuration: number;
  totalStreamCumulativeViewer: number;
  initialStreamDate: string;
  lastStreamDate: string;
}

export interface StreamDetail {
  channelId: string;
  isStream: boolean;
  /** True refuses the start of a stream, as `isStream` does. */
  isBroadcastPossible: boolean;
  /** Every field may be missing for a channel that never streamed. */
  data: Partial<StreamData>;
}

export interface StreamInfoLive {
  viewer: number;
  likeCnt: number;
}

/** Whether the member has accepted the terms of streaming. */
export interface StreamServiceTerms {
  isAgreeStreamServiceTerms: boolean;
}

export interface StreamInfoUpdate {
  title: string;
  categoryIdx: number;
  /** Region code. */
  streamRegion: string;
  languageCode: string;
  adultContentFlag: boolean;
}
