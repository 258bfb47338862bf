import { path } from '../http/address';
import { Api } from '../http/Api';
import type {
  BlockedChannelPage,
  ChannelInfo,
  ChannelManagerList,
  ChannelNewsfeedEntry,
  ChannelStream,
  MyChannelRelatedInfo,
  ReportReasonList,
} from '../records/channel';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

/** 1 for channels and posts, 2 for streams and videos. */
export type ReportKind = 1 | 2;

export interface Report {
  reportReasonIdx: number;
  /** What the member typed; empty for a listed reason. */
  reportedCommentContent: string;
}

interface ChannelBlock {
  channelId: string;
  /** The streamer's own channel, from the studio alone. */
  streamerChannelId?: string;
}

/** A channel as the member sees it, and the lists of a streamer. */
export const Channel = endpoints({
  /** If the server leaves out what the member is to the channel, none of those flags is set. */
  async getChannelInfo(channelId: string) {
    const response = await Api.get<ChannelInfo>(path`/channel/info/${channelId}`);
    const { myChannelRelatedInfo = {} as MyChannelRelatedInfo } = response.data;
    return { ...response, data: { ...response.data, myChannelRelatedInfo } };
  },
  postChannelFollow: (channelId: string) => Api.post('/channel/follow', { channelId }),
  deleteChannelFollow: (channelId: string) => Api.delete('/channel/follow', { channelId }),
  postNotInterestedChannel: (channelId: string) => Api.post('/channel/not-interested', { channelId }),
  deleteNotInterestedChannel: (channelId: string) => Api.delete('/channel/not-interested', { channelId }),
  /** Sets, whatever its name says: true switches the channel's live notifications off. */
  getChannelNotification: (body: { channelId: string; isNotifyBan: boolean }) =>
    Api.post('/channel/notification', body),
  getChannelStreamEnter: (channelId: string) => Api.get<ChannelStream>(path`/channel/stream/enter/${channelId}`),
  getChannelStream: (channelId: string) => Api.get<ChannelStream>(path`/channel/stream/${channelId}`),
  getChannelReportReason: (kind: ReportKind) => Api.get<ReportReasonList>(path`/channel/report-reason/${kind}`),
  postChannelReport: ({ channelId, ...report }: Report & { channelId: string }) =>
    Api.post(path`/channel/${channelId}/report`, report),
  getChannelTranslation: (params: { translateText: string; targetLanguageCode: string }) =>
    Api.get<{ translated: string }>('/channel/translation', { params }),
  getChannelBlock: ({ limit, page }: Paging) =>
    Api.get<BlockedChannelPage>('/channel/block', { params: { limit, page } }),
  postChannelBlock: (body: ChannelBlock) => Api.post('/channel/block', body),
  deleteChannelBlock: (body: ChannelBlock) => Api.delete('/channel/block', body),
  postChannelBlackList: (body: { blackChannelId: string }) => Api.post('/channel/black', body),
  deleteChannelBlackList: (body: { blackChannelId: string }) => Api.delete('/channel/black', body),
  getChannelManager: ({ limit, page }: Paging) =>
    Api.get<ChannelManagerList>('/channel/manager', { params: { limit, page } }),
  postChannelManager: (body: { managerChannelId: string }) => Api.post('/channel/manager', body),
  deleteChannelManager: (body: { managerChannelId: string }) => Api.delete('/channel/manager', body),
  getNewsfeed: () => Api.get<{ newsFeed: ChannelNewsfeedEntry[] }>('/channel/newsfeed'),
});
