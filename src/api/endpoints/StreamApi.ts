import { path } from '../http/address';
import { Api } from '../http/Api';
import type { StreamListPage } from '../records/browse';
import type { BroadcastLanguage, LocaleCode } from '../records/common';
import type { StreamDetail, StreamInfoLive, StreamInfoUpdate, StreamServiceTerms } from '../records/stream';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

export interface StreamListParams extends Paging {
  sort?: 'viewer' | 'popular';
  /** Broadcast language codes joined with ","; empty for all. */
  languageCodeList?: string;
  channelId?: string;
  categoryIdx?: number;
}

/** The reason's number and its text, or what the member typed. */
export interface ContentReport {
  reportType: number;
  reportReason: string;
}

export const StreamApi = endpoints({
  getStreamList: ({ limit = 10, page = 1, sort, languageCodeList, channelId, categoryIdx }: StreamListParams) =>
    Api.get<StreamListPage>('/stream', { params: { limit, page, sort, languageCodeList, channelId, categoryIdx } }),
  getDetailStream: (channelId: string) => Api.get<StreamDetail>(path`/stream/info/${channelId}`),
  getStreamInfoLive: (channelId: string) => Api.get<StreamInfoLive>(path`/stream/info/${channelId}/live`),
  /** Changes what the member's own stream is announced as. */
  fetchStreamInfo: (update: Partial<StreamInfoUpdate>) => Api.patch('/stream/info', update),
  postStreamLike: (streamIdx: number) => Api.post('/stream/like', { streamIdx }),
  deleteStreamLike: (streamIdx: number) => Api.delete('/stream/like', { streamIdx }),
  postStreamReport: (streamIdx: number, body: ContentReport & { streamIdx: number }) =>
    Api.post(path`/stream/report/${streamIdx}`, body),
  getStreamServiceTerms: () => Api.get<StreamServiceTerms>('/stream/stream-service-terms'),
  postStreamServiceTerms: () => Api.post('/stream/stream-service-terms'),
  getStreamKey: () => Api.get<{ streamKey: string }>('/stream/stream-key'),
  getStreamLanguage: () => Api.get<{ languageList: BroadcastLanguage[] }>('/common/language'),
  getStreamRegion: () => Api.get<{ regionList: LocaleCode[] }>('/common/region'),
});
