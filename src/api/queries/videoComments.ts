import { useMutation, useQuery } from '@tanstack/react-query';
import type { VodCommentLike, VodCommentReport } from '../endpoints/VodCommentApi';
import { VodCommentApi } from '../endpoints/VodCommentApi';
import { VodReplyApi } from '../endpoints/VodReplyApi';
import type { VodComment } from '../records/videoComment';
import type { MutationOptions } from './createMutation';
import { createMutation } from './createMutation';
import { invalidate, refetch } from './invalidate';
import { nextWhileCounted, usePagedQuery } from './usePagedQuery';

const COMMENTS = 'vod-comment-list';
const REPLIES = 'vod-comment-reply-list';

type VodCommentParams = Parameters<typeof VodCommentApi.getVodComment>[0];
type VodReplyParams = Parameters<typeof VodReplyApi.getVodCommentReply>[0];

/** Another order is another list: what was on its way in the old one reaches nobody. */
export const useGetVodCommentList = (params: VodCommentParams) =>
  usePagedQuery({
    queryKey: [COMMENTS, { vodNo: params.vodNo, page: params.page, sort: params.sort }],
    getPage: (page) => VodCommentApi.getVodComment({ ...params, page }),
    getNextPage: nextWhileCounted,
    records: 'vodCommentList',
    toKey: ({ commentIdx }) => commentIdx,
    enabled: !!params.vodNo,
  });

/** Waits until there is a comment to have replies. */
export const useGetVodCommentReplyList = (params: VodReplyParams, comment?: object) =>
  usePagedQuery({
    queryKey: [REPLIES, { vodNo: params.commentIdx, page: params.page }],
    getPage: (page) => VodReplyApi.getVodCommentReply({ ...params, page }),
    getNextPage: nextWhileCounted,
    records: 'vodReplyList',
    toKey: ({ replyIdx }) => replyIdx,
    enabled: !!comment,
  });

export const useGetVodCommentPinQuery = (vodNo: number, params: object = {}) =>
  useQuery<{ vodCommentList: VodComment[] }>({
    queryKey: ['vod-comment-pin', vodNo],
    queryFn: () => VodCommentApi.getVodCommentPin(vodNo, params),
    enabled: !!vodNo,
  });

export const usePostVodCommentMutation = (
  vodNo: number,
  options?: MutationOptions<unknown, { comment: string; nickName: string }>,
) =>
  useMutation({
    mutationFn: (body: { comment: string; nickName: string }) => VodCommentApi.postVodComment(vodNo, body),
    onSettled: invalidate('vod-comment-pin', COMMENTS),
    ...options,
  });

export const useDeleteVodCommentMutation = createMutation(VodCommentApi.deleteVodComment, {
  onSettled: invalidate(COMMENTS),
});

export const usePostVodCommentPinMutation = createMutation(
  ({ commentIdx, params }: { commentIdx: number; params: { commentIdx: number } }) =>
    VodCommentApi.postVodCommentPin(commentIdx, params),
  { onSettled: invalidate(COMMENTS) },
);
export const useDeleteVodCommentPinMutation = createMutation(
  ({ commentIdx }: { commentIdx: number }) => VodCommentApi.deleteVodCommentPin(commentIdx),
  { onSettled: invalidate(COMMENTS) },
);

export const usePostVodCommentLikeMutation = createMutation(
  ({ commentIdx, params }: { commentIdx: number; params: VodCommentLike }) =>
    VodCommentApi.postVodCommentLike(commentIdx, params),
  { onSettled: refetch(COMMENTS) },
);
export const useDeleteVodCommentLikeMutation = createMutation(VodCommentApi.deleteVodCommentLike, {
  onSettled: refetch(COMMENTS),
});

/** Takes a reply's number as well. */
export const usePostVodCommentReportMutation = createMutation(
  ({ commentIdx, params }: { commentIdx: number; params: VodCommentReport }) =>
    VodCommentApi.postVodCommentReport(commentIdx, params),
);
export const usePostVodCommentBlockMutation = createMutation(VodCommentApi.postVodCommentBlock);

export const usePostVodCommentReplyMutation = createMutation(
  ({ commentIdx, params }: { commentIdx: number; params: { vodNo: number; reply: string; nickName: string } }) =>
    VodReplyApi.postVodCommentReply(commentIdx, params),
  { onSettled: invalidate(REPLIES, COMMENTS) },
);
export const useDeleteVodCommentReplyMutation = createMutation(VodReplyApi.deleteVodCommentRely, {
  onSettled: invalidate(REPLIES, COMMENTS),
});
export const usePostVodCommentReplyLikeMutation = createMutation(
  ({ replyIdx, params }: { replyIdx: number; params: VodCommentLike }) =>
    VodReplyApi.postVodCommentReplyLike(replyIdx, params),
  { onSettled: refetch(REPLIES) },
);
export const useDeleteVodCommentReplyLikeMutation = createMutation(VodReplyApi.deleteVodCommentReplyLike, {
  onSettled: refetch(REPLIES),
});
export const usePostVodCommentReportReplyMutation = createMutation(
  ({ replyIdx, params }: { replyIdx: number; params: VodCommentReport }) =>
    VodReplyApi.postVodCommentReplyReport(replyIdx, params),
);
