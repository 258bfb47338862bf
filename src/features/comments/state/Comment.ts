/** A comment or a reply, whatever it stands under. Both share one number space. */
export interface Comment {
  idx: number;
  isReply?: boolean;
  /** For a reply the number of the comment that it answers, where the server tells. */
  commentIdx?: number;
  channelId: string;
  nickName: string;
  channelProfileImg: string;
  createDate: string;
  /** Holds emoticons as tokens. */
  text: string;
  isLike: boolean;
  likeCnt: number;
  /** Pinned to the top. */
  isFixed?: boolean;
  replyCnt?: number;
  /** The member has blocked its author. */
  isBlock?: boolean;
}

/** What a button leads to; replies are opened from their comment. */
export type CommentListKind = 'comment' | 'chat';

export type CommentListType = CommentListKind | 'reply';

/** Makes a comment of the server's record. The same record gives the same comment, whose row then isn't drawn again. */
export function rememberComments<Record extends object>(toComment: (record: Record) => Comment) {
  const comments = new WeakMap<Record, Comment>();
  return (record: Record) => {
    const comment = comments.get(record) ?? toComment(record);
    comments.set(record, comment);
    return comment;
  };
}
