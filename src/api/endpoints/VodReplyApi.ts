import { path } from '../http/address';
import { Api } from '../http/Api';
import type { VodReplyPage } from '../records/videoComment';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';
import type { VodCommentLike, VodCommentReport } from './VodCommentApi';

interface VodReplyParams extends Paging {
  commentIdx: number;
  firstPageLimit?: number;
}

export const VodReplyApi = endpoints({
  getVodCommentReply: ({ commentIdx, limit, firstPageLimit, page }: VodReplyParams) =>
    Api.get<VodReplyPage>(path`/vodComment/reply/list/${commentIdx}`, {
      params: { commentIdx, limit, firstPageLimit, page },
    }),
  postVodCommentReply: (commentIdx: number, body: { vodNo: number; reply: string; nickName: string }) =>
    Api.post(path`/vodComment/reply/${commentIdx}`, body),
  deleteVodCommentRely: (replyIdx: number) => Api.delete(path`/vodComment/reply/${replyIdx}`),
  postVodCommentReplyLike: (replyIdx: number, body: VodCommentLike) =>
    Api.post(path`/vodComment/reply/like/${replyIdx}`, body),
  deleteVodCommentReplyLike: (replyIdx: number) => Api.delete(path`/vodComment/reply/like/${replyIdx}`),
  postVodCommentReplyReport: (replyIdx: number, body: VodCommentReport) =>
    Api.post(path`/vodComment/report/reply/${replyIdx}`, body),
});
