export interface VodComment {
  commentIdx: number;
  channelId: string;
  nickName: string;
  channelProfileImg: string;
  createDate: string;
  comment: string;
  isLike: boolean;
  /** Pinned by the video's owner. */
  isFixed: boolean;
  likeCnt: number;
  replyCnt: number;
}

export interface VodCommentPage {
  vodCommentList: VodComment[];
  totalCnt: number;
  currentPage: number;
  limit: number;
}

/** Replies and comments share one number space, so a report takes either number. */
export interface VodReply {
  replyIdx: number;
  channelId: string;
  nickName: string;
  channelProfileImg: string;
  createDate: string;
  reply: string;
  isLike: boolean;
  likeCnt: number;
}

export interface VodReplyPage {
  vodReplyList: VodReply[];
  totalCnt: number;
  currentPage: number;
  limit: number;
}
