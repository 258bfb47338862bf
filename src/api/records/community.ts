export interface CommunityPost {
  postIdx: number;
  content?: string;
  attachImgLink?: string;
  createDate: string;
  likeCnt?: number;
  commentCnt?: number;
  /** Pinned to the top of the channel's community. */
  isFixed: boolean;
  isLikePost?: boolean;
}

export interface CommunityPostPage {
  communityPosts: CommunityPost[];
  totalCnt: number;
  currentPage: number;
}

export interface PostComment {
  commentIdx: number;
  channelId: string;
  nickname: string;
  /** Some records name their author here. */
  nickName?: string;
  channelProfileImg: string;
  content?: string;
  createDate: string;
  likeCnt: number;
  replyCnt: number;
  isFixed: boolean;
  isLikeComment: boolean;
}

export interface PostCommentPage {
  postComments: PostComment[];
  totalCnt: number;
  currentPage: number;
  limit: number;
}

/** Replies and comments share one number space, so a like or a deletion takes either number. */
export interface PostCommentReply {
  replyIdx: number;
  commentIdx: number;
  channelId: string;
  nickname: string;
  /** Some records name their author here. */
  nickName?: string;
  channelProfileImg: string;
  content?: string;
  createDate: string;
  likeCnt: number;
  isLikeReply: boolean;
}

export interface PostCommentReplyPage {
  postCommentReplies: PostCommentReply[];
  totalCnt: number;
  currentPage: number;
  limit: number;
}
