import type { ComponentType } from 'react';
import type { Comment } from '../state/Comment';
import type { CommentGroupProps } from './CommentGroup';
import { CommentGroup } from './CommentGroup';
import type { ReplyListProps } from './ReplyList';
import { ReplyList } from './ReplyList';
import { toGroup } from './toRow';

export interface ReplyScrollAreaProps
  extends ReplyListProps, Pick<CommentGroupProps, 'exposureType' | 'isFullScreenMode'> {
  /** The comment whose replies are shown. */
  commentItem?: Comment;
  onClickCommentOptionButton?: (comment: Comment) => void;
  onClickCommentLikeButton?: (comment: Comment) => void;
  /** What draws that comment, and its replies. */
  Head?: ComponentType<CommentGroupProps>;
  List?: ComponentType<ReplyListProps>;
}

/** A comment and under it its replies, which scroll together. */
export function ReplyScrollArea({
  commentItem,
  exposureType,
  isFullScreenMode,
  onClickCommentOptionButton,
  onClickCommentLikeButton,
  Head = CommentGroup,
  List = ReplyList,
  ...replies
}: ReplyScrollAreaProps) {
  const { getSubscribeEmoticonUrl, onClickChannelInfoPress } = replies;
  const openChannel =
    commentItem &&
    onClickChannelInfoPress &&
    (() => onClickChannelInfoPress(commentItem.channelId, commentItem.channelProfileImg, commentItem.nickName));
  return (
    <List
      {...replies}
      ListHeaderComponent={
        commentItem && (
          <Head
            {...toGroup(commentItem)}
            type="reply"
            exposureType={exposureType}
            isFullScreenMode={isFullScreenMode}
            getSubscribeEmoticonUrl={getSubscribeEmoticonUrl}
            onClickChannelInfoPress={openChannel}
            onClickChannelName={openChannel}
            onClickCommentOptionButton={() => onClickCommentOptionButton?.(commentItem)}
            onClickCommentLikeButton={() => onClickCommentLikeButton?.(commentItem)}
          />
        )
      }
    />
  );
}
