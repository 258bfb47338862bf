import { path } from '../http/address';
import { Api } from '../http/Api';
import type { VodComment, VodCommentPage } from '../records/videoComment';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

interface VodCommentParams extends Paging {
  vodNo: number;
  firstPageLimit?: number;
  sort?: 'createDate-desc' | 'likeCnt-desc';
}

export interface VodCommentReport {
  streamerChannelId: string;
  /** The author of the reported comment. */
  reportedChannelId: string;
  reportedCommentContent: string;
  reportReason: string;
  /** 2 under a replay, 3 under a clip. */
  reportedCommentType: 2 | 3;
  /** The video's number. */
  contentIdx: number;
}

/** Which video, and the name of the comment's author. */
export interface VodCommentLike {
  vodNo: number;
  nickName: string;
}

export const VodCommentApi = endpoints({
  getVodComment: ({ vodNo, limit, firstPageLimit, page, sort }: VodCommentParams) =>
    Api.get<VodCommentPage>(path`/vodComment/list/${vodNo}`, { params: { vodNo, limit, firstPageLimit, page, sort } }),
  postVodComment: (vodNo: number, body: { comment: string; nickName: string }) =>
    Api.post(path`/vodComment/comment/${vodNo}`, body),
  deleteVodComment: (commentIdx: number) => Api.delete(path`/vodComment/comment/${commentIdx}`),
  /** The comment that the video's owner has pinned, if there is one. */
  getVodCommentPin: (vodNo: number, params: object) =>
    Api.get<{ vodCommentList: VodComment[] }>(path`/vodComment/fix/${vodNo}`, { params }),
  postVodCommentPin: (commentIdx: number, body: { commentIdx: number }) =>
    Api.post(path`/vodComment/fix/${commentIdx}`, body),
  deleteVodCommentPin: (commentIdx: number) => Api.delete(path`/vodComment/fix/${commentIdx}`),
  /** Reports the comment or the reply with this number. */
  postVodCommentReport: (idx: number, body: VodCommentReport) => Api.post(path`/vodComment/report/${idx}`, body),
  postVodCommentBlock: (body: { channelId: string }) => Api.post('/channel/chat/block', body),
  postVodCommentLike: (commentIdx: number, body: VodCommentLike) =>
    Api.post(path`/vodComment/like/${commentIdx}`, body),
  deleteVodCommentLike: (commentIdx: number) => Api.delete(path`/vodComment/like/${commentIdx}`),
});
