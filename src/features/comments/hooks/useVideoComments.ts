import { tellLoss } from '@/api/queries/tellLoss';
import {
  useDeleteVodCommentLikeMutation,
  useDeleteVodCommentMutation,
  useDeleteVodCommentPinMutation,
  useDeleteVodCommentReplyLikeMutation,
  useDeleteVodCommentReplyMutation,
  useGetVodCommentList,
  useGetVodCommentReplyList,
  usePostVodCommentBlockMutation,
  usePostVodCommentLikeMutation,
  usePostVodCommentMutation,
  usePostVodCommentPinMutation,
  usePostVodCommentReplyLikeMutation,
  usePostVodCommentReplyMutation,
  usePostVodCommentReportMutation,
} from '@/api/queries/videoComments';
import type { VodComment, VodCommentPage, VodReply, VodReplyPage } from '@/api/records/videoComment';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import type { Comment } from '../state/Comment';
import { rememberComments } from '../state/Comment';
import type { CommentRequests } from './useCommentActions';
import { useCommentPages } from './useCommentPages';

export const videoSorts = ['createDate-desc', 'likeCnt-desc'] as const;
export type VideoCommentSort = (typeof videoSorts)[number];

const toComment = rememberComments(({ commentIdx, comment, ...rest }: VodComment) => ({
  ...rest,
  idx: commentIdx,
  text: comment,
}));
const toComments = (page: VodCommentPage) => page.vodCommentList.map(toComment);

const toReply = rememberComments(({ replyIdx, reply, ...rest }: VodReply) => ({
  ...rest,
  idx: replyIdx,
  text: reply,
  isReply: true,
}));
const toReplies = (page: VodReplyPage) => page.vodReplyList.map(toReply);

/** The comments of the video being watched. */
export function useVideoComments(sort: VideoCommentSort, blocked: ReadonlySet<string>) {
  const vodNo = useVodInfoStore((state) => state.vodNo);
  const query = useGetVodCommentList({ vodNo, firstPageLimit: 10, limit: 10, page: 1, sort });
  return useCommentPages(query, toComments, blocked);
}

/** The replies to a comment under this video. */
export function useVideoReplies(comment: Comment | undefined, blocked: ReadonlySet<string>) {
  const query = useGetVodCommentReplyList(
    { commentIdx: comment?.idx ?? 0, firstPageLimit: 6, limit: 6, page: 1 },
    comment,
  );
  return useCommentPages(query, toReplies, blocked);
}

/** What members ask of the server under the video being watched. */
export function useVideoCommentRequests() {
  const vodNo = useVodInfoStore((state) => state.vodNo);
  const post = usePostVodCommentMutation().mutateAsync;
  const reply = usePostVodCommentReplyMutation().mutateAsync;
  const likeComment = usePostVodCommentLikeMutation().mutateAsync;
  const likeReply = usePostVodCommentReplyLikeMutation().mutateAsync;
  const unlikeComment = useDeleteVodCommentLikeMutation().mutateAsync;
  const unlikeReply = useDeleteVodCommentReplyLikeMutation().mutateAsync;
  const pin = usePostVodCommentPinMutation().mutateAsync;
  const unpin = useDeleteVodCommentPinMutation().mutateAsync;
  const removeComment = useDeleteVodCommentMutation().mutateAsync;
  const removeReply = useDeleteVodCommentReplyMutation().mutateAsync;
  const block = usePostVodCommentBlockMutation({ onError: tellLoss }).mutateAsync;
  const report = usePostVodCommentReportMutation().mutateAsync;

  const requests: CommentRequests = {
    like({ idx, nickName, isReply }) {
      const params = { vodNo, nickName };
      return isReply ? likeReply({ replyIdx: idx, params }) : likeComment({ commentIdx: idx, params });
    },
    unlike: ({ idx, isReply }) => (isReply ? unlikeReply : unlikeComment)(idx),
    pin: ({ idx: commentIdx }) => pin({ commentIdx, params: { commentIdx } }),
    unpin: ({ idx: commentIdx }) => unpin({ commentIdx }),
    remove: ({ idx, isReply }) => (isReply ? removeReply : removeComment)(idx),
    block: ({ channelId }) => block({ channelId }),
    report({ idx, channelId, text }) {
      const video = useVodInfoStore.getState();
      const params = {
        streamerChannelId: video.channelId,
        reportedChannelId: channelId,
        reportedCommentContent: text,
        reportReason: '',
        reportedCommentType: video.fileType === 'replay' ? (2 as const) : (3 as const),
        contentIdx: vodNo,
      };
      return report({ commentIdx: idx, params });
    },
  };

  return {
    requests,
    postComment: (comment: string, nickName: string) => post({ vodNo, params: { comment, nickName } }),
    postReply: ({ idx: commentIdx }: Comment, text: string, nickName: string) =>
      reply({ commentIdx, params: { vodNo, reply: text, nickName } }),
  };
}
