import type { PickedFile } from '@/platform/upload/types';
import { path } from '../http/address';
import { Api } from '../http/Api';
import { toForm } from '../http/toForm';
import type { CommunityPostPage } from '../records/community';
import type { Report } from './Channel';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

export type PostSort = 'recently' | 'like';

interface PostFields {
  /** Pinned to the top. */
  isFixed: boolean;
  content: string;
  /** Null removes the picture; without the field it stays. */
  file?: PickedFile | null;
}

interface CommentReport {
  /** For a reply the number of the comment that it answers. */
  commentIdx: number;
  streamerChannelId: string;
  /** The author of the reported comment. */
  reportedChannelId: string;
  reportedCommentContent: string;
  reportReason: 'comment report' | 'reply report';
  /** The post's number. */
  contentIdx: number;
}

/** Community posts. */
export const Post = endpoints({
  getChannelPost: ({
    channelId,
    page = 1,
    limit = 10,
    sort = 'recently',
  }: Paging & { channelId: string; sort?: PostSort }) =>
    Api.get<CommunityPostPage>('/channel/post', { params: { channelId, page, limit, sort } }),
  createPost: async (fields: PostFields) => Api.post('/channel/post', await toForm(fields)),
  putPost: async ({ postIdx, ...changes }: Partial<PostFields> & { postIdx: number }) =>
    Api.put(path`/channel/post/${postIdx}`, await toForm(changes)),
  deletePostById: (postIdx: number) => Api.delete(path`/channel/post/${postIdx}`),
  likePostById: (postIdx: number) => Api.post(path`/channel/post/${postIdx}/like`),
  unLikePostById: (postIdx: number) => Api.delete(path`/channel/post/${postIdx}/like`),
  postChannelPostReport: ({ postIdx, params }: { postIdx: number; params: Report }) =>
    Api.post(path`/channel/post/${postIdx}/report`, params),
  postChannelPostCommentReport: ({ commentIdx, ...report }: CommentReport) =>
    Api.post(path`/channel/post/comment/${commentIdx}/report`, report),
});
