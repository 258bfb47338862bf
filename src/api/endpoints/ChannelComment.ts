import { path } from '../http/address';
import { Api } from '../http/Api';
import type { PostCommentPage } from '../records/community';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';
import type { PostSort } from './Post';

/** Comments on community posts. A like and a deletion take a reply's number as well. */
export const ChannelComment = endpoints({
  getComment: ({ postIdx, limit, page, sort }: Paging & { postIdx: number; sort?: PostSort }) =>
    Api.get<PostCommentPage>(path`/channel/post/${postIdx}/comment`, { params: { limit, page, sort } }),
  postComment: (postIdx: number, body: { content: string }) => Api.post(path`/channel/post/${postIdx}/comment`, body),
  deleteComment: (idx: number) => Api.delete(path`/channel/post/comment/${idx}`),
  postCommentLike: (idx: number) => Api.post(path`/channel/post/comment/${idx}/like`),
  deleteCommentLike: (idx: number) => Api.delete(path`/channel/post/comment/${idx}/like`),
  postCommentPin: (commentIdx: number) => Api.post(path`/channel/post/comment/${commentIdx}/fix`),
  deleteCommentPin: (commentIdx: number) => Api.delete(path`/channel/post/comment/${commentIdx}/fix`),
});
