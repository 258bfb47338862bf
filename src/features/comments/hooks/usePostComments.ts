import { usePostChannelBlockMutation } from '@/api/queries/channels';
import {
  useDeleteChannelCommentLikeMutation,
  useDeleteChannelCommentMutation,
  useDeleteChannelCommentPinMutation,
  useGetChannelCommentList,
  useGetChannelCommentReplyList,
  usePostChannelCommentLikeMutation,
  usePostChannelCommentMutation,
  usePostChannelCommentPinMutation,
  usePostChannelCommentReplyMutation,
  usePostChannelPostCommentReportMutation,
} from '@/api/queries/community';
import { invalidate } from '@/api/queries/invalidate';
import { tellLoss } from '@/api/queries/tellLoss';
import type { PostComment, PostCommentPage, PostCommentReply, PostCommentReplyPage } from '@/api/records/community';
import type { Comment } from '../state/Comment';
import { rememberComments } from '../state/Comment';
import type { CommentRequests } from './useCommentActions';
import { useCommentPages } from './useCommentPages';

export const postSorts = ['recently', 'like'] as const;
export type PostCommentSort = (typeof postSorts)[number];

const toComment = rememberComments(
  ({ commentIdx, nickname, nickName = nickname, content = '', isLikeComment, ...rest }: PostComment) => ({
    ...rest,
    idx: commentIdx,
    nickName,
    text: content,
    isLike: isLikeComment,
  }),
);
const toComments = (page: PostCommentPage) => page.postComments.map(toComment);

const toReply = rememberComments(
  ({ replyIdx, nickname, nickName = nickname, content = '', isLikeReply, ...rest }: PostCommentReply) => ({
    ...rest,
    idx: replyIdx,
    nickName,
    text: content,
    isLike: isLikeReply,
    isReply: true,
  }),
);
const toReplies = (page: PostCommentReplyPage) => page.postCommentReplies.map(toReply);

/** The comments of a community post. */
export function usePostComments(postIdx: number | undefined, sort: PostCommentSort, blocked: ReadonlySet<string>) {
  const query = useGetChannelCommentList({ postIdx, limit: 10, page: 1, sort });
  return useCommentPages(query, toComments, blocked);
}

/** The replies to a comment under a post. */
export function usePostReplies(comment: Comment | undefined, blocked: ReadonlySet<string>) {
  const query = useGetChannelCommentReplyList({ commentIdx: comment?.idx ?? 0, limit: 6, page: 1 }, Boolean(comment));
  return useCommentPages(query, toReplies, blocked);
}

const lists = ['channel-comment-list', 'channel-comment-reply-list'];

/** What members ask of the server under a post of this channel. */
export function usePostCommentRequests(postIdx = 0, streamerChannelId: string) {
  const post = usePostChannelCommentMutation().mutateAsync;
  const reply = usePostChannelCommentReplyMutation().mutateAsync;
  const like = usePostChannelCommentLikeMutation({ onSettled: invalidate(...lists) }).mutateAsync;
  const unlike = useDeleteChannelCommentLikeMutation({ onSettled: invalidate(...lists) }).mutateAsync;
  const pin = usePostChannelCommentPinMutation().mutateAsync;
  const unpin = useDeleteChannelCommentPinMutation().mutateAsync;
  const remove = useDeleteChannelCommentMutation({ onSettled: invalidate(...lists, 'channel-post') }).mutateAsync;
  const block = usePostChannelBlockMutation({ onError: tellLoss }).mutateAsync;
  const report = usePostChannelPostCommentReportMutation().mutateAsync;

  const requests: CommentRequests = {
    like: ({ idx }) => like(idx),
    unlike: ({ idx }) => unlike(idx),
    pin: ({ idx }) => pin(idx),
    unpin: ({ idx }) => unpin(idx),
    remove: ({ idx }) => remove(idx),
    block: ({ channelId }) => block({ channelId }),
    report: ({ idx, commentIdx = idx, channelId, text, isReply }) =>
      report({
        commentIdx,
        streamerChannelId,
        reportedChannelId: channelId,
        reportedCommentContent: text,
        reportReason: isReply ? 'reply report' : 'comment report',
        contentIdx: postIdx,
      }),
  };

  return {
    requests,
    postComment: (content: string) => post({ postIdx, params: { content } }),
    postReply: ({ idx: commentIdx }: Comment, content: string) => reply({ commentIdx, params: { content } }),
  };
}
