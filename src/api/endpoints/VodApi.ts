import { path } from '../http/address';
import { Api } from '../http/Api';
import type { VodListPage } from '../records/browse';
import type { CollectedChatPage } from '../records/chat';
import type { ChannelVodPage, VideoFileType, VodChatWindow, VodDetail } from '../records/video';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';
import type { ContentReport } from './StreamApi';

export interface VodListParams extends Paging {
  sort?: 'viewer' | 'popular' | 'latest';
  /** Broadcast language codes joined with ","; empty for all. */
  languageCodeList?: string;
  type?: VideoFileType;
  /** How old the videos may be; empty for any age. */
  dateRange?: '1d' | '1w' | '1m' | '1y' | '';
  channelId?: string;
  categoryIdx?: number;
}

export interface ChannelVodParams extends Paging {
  channelId: string;
  sort?: 'vodNo-desc' | 'likeCnt-desc';
  fileType?: VideoFileType;
}

export interface CollectedChatParams extends Paging {
  /** The channel whose messages are asked for. */
  channelId: string;
  broadStartDate: string;
}

/** Recorded videos: replays and clips. */
export const VodApi = endpoints({
  getVod: ({ limit, page, sort, languageCodeList, type, dateRange, channelId, categoryIdx }: VodListParams) =>
    Api.get<VodListPage>('/vod', {
      params: { limit, page, sort, languageCodeList, type, dateRange, channelId, categoryIdx },
    }),
  getDetailVod: (vodNo: number) => Api.get<VodDetail>(path`/vod/info/${vodNo}`),
  postVodLike: (vodNo: number) => Api.post(path`/vod/like/add/${vodNo}`),
  deleteVodLike: (vodNo: number) => Api.delete(path`/vod/like/delete/${vodNo}`),
  postVodReport: (vodNo: number, body: ContentReport & { vodNo: number }) =>
    Api.post(path`/vod/report/${vodNo}`, body),
  getChannelVod: ({ channelId, page = 1, limit = 10, sort = 'vodNo-desc', fileType }: ChannelVodParams) =>
    Api.get<ChannelVodPage>(path`/vod/list/${channelId}`, { params: { page, limit, sort, fileType } }),
  /** The chat of a replay from a moment on, in milliseconds from the video's start. */
  getVideoChat: ({ vodNo, channelId, chatOffsetTime }: { vodNo: number; channelId: string; chatOffsetTime: number }) =>
    Api.get<VodChatWindow>(path`/vod/chat/${vodNo}`, { params: { vodNo, channelId, chatOffsetTime } }),
  getCollectChat: ({ limit, page, channelId, broadStartDate }: CollectedChatParams) =>
    Api.get<CollectedChatPage>('/vod/collect/chat', { params: { limit, page, channelId, broadStartDate } }),
  /** Counts a view. */
  postVodRead: (vodNo: number) => Api.post(path`/vod/read/${vodNo}`),
});
