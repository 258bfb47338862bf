import type { CategoryInfo, CategoryTag } from './category';

export type ContentType = 'live' | 'replay' | 'clip';

/** One live stream or video of a content list. */
export interface ThumbCardItem {
  /** The stream's number, or the video's. */
  idx: number;
  type: ContentType;
  channelId: string;
  nickname: string;
  profileUrl: string;
  title: string;
  thumbnailUrl: string;
  previewUrl?: string;
  previewURL?: string;
  /** Viewers now, or views. */
  viewer: number;
  /** Milliseconds; replays and clips only. */
  totalVideoDuration?: number;
  categoryInfo: CategoryInfo;
  tagInfo: { isAdult: boolean; categoryTagList: CategoryTag[]; languageTag: string };
  createDate: string;
}

/** One entry of the home screen's carousel. */
export interface TopThumbnailItem {
  idx: number;
  type: ContentType;
  channelId: string;
  nickname: string;
  profileUrl: string;
  title: string;
  thumbnailUrl: string;
  previewURL: string;
  viewer: number;
  totalVideoDuration?: number;
}

/** One section of the home screen. */
export type CurationSection =
  | { title: string; type: 'category'; contentList: CategoryInfo[] }
  | { title: string; type: 'content'; contentList: ThumbCardItem[] };

export interface FollowedChannel {
  idx: number;
  channelId: string;
  nickname: string;
  channelProfileImg: string;
  isStreaming: boolean;
  streamViewerCount: number;
  totalFollowerCount: number;
  /** Names of the running stream's categories. */
  streamCategories?: string[];
  isShowButtonFollow: boolean;
  /** When the application asked for the record, by the device's clock. What was pressed after that is newer. */
  askedAt?: number;
}

/** One page of a browse list, with its items under the list's own name. */
export type ListPage<Name extends string, Item> = { [name in Name]: Item[] } & {
  /** A further page exists. */
  isNext: boolean;
  currentPage: number;
};

export type StreamListPage = ListPage<'streamList', ThumbCardItem>;
export type VodListPage = ListPage<'vodList', ThumbCardItem>;
export type CategoryListPage = ListPage<'categoryList', CategoryInfo>;
export type FollowedChannelPage = ListPage<'getFollowChannelList', FollowedChannel>;

export interface SearchResultPage<Hit> {
  data: Hit[];
  page: { isNext: boolean; pageNo: number; total: number };
}

export interface SearchedChannel {
  channelId: string;
  nickname: string;
  channelProfileImg: string;
  isStreaming: boolean;
  followerCount: number;
  personal: { following: boolean };
  /** What the channel has streamed lately, the latest first. */
  recentCategoryInfo: CategoryInfo[];
}

export interface CategoryHit {
  category: CategoryInfo;
}

export interface ChannelHit {
  channel: SearchedChannel;
}

export interface StreamHit extends ChannelHit {
  stream: Omit<ThumbCardItem, 'idx' | 'channelId' | 'nickname' | 'profileUrl'> & { idx?: number };
}

export interface VideoHit extends ChannelHit {
  video: Omit<ThumbCardItem, 'idx' | 'type' | 'viewer' | 'channelId' | 'nickname' | 'profileUrl'> & {
    vodNo: number;
    readCnt: number;
    fileType: 'replay' | 'clip';
  };
}
