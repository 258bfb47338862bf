import type { Comment } from '../state/Comment';

/** Turns a comment into the props of its row. */
export const toRow = ({ channelProfileImg, nickName, createDate, text, isLike, likeCnt, isBlock }: Comment) => ({
  avatarUri: channelProfileImg,
  channelName: nickName,
  commentDate: createDate,
  commentContent: text,
  isLike,
  likeCount: likeCnt,
  isBlock,
});

/** The same for a comment which, unlike a reply, can be pinned and answered. */
export const toGroup = (comment: Comment) => ({
  ...toRow(comment),
  isFixed: comment.isFixed,
  replyCount: comment.replyCnt,
  showReply: (comment.replyCnt ?? 0) > 0,
});
