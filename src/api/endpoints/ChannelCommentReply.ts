import { path } from '../http/address';
import { Api } from '../http/Api';
import type { PostCommentReplyPage } from '../records/community';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

export const ChannelCommentReply = endpoints({
  getReply: ({ commentIdx, limit, page }: Paging & { commentIdx: number }) =>
    Api.get<PostCommentReplyPage>(path`/channel/post/comment/${commentIdx}/reply`, { params: { limit, page } }),
  postReply: (commentIdx: number, body: { content: string }) =>
    Api.post(path`/channel/post/comment/${commentIdx}/reply`, body),
});
