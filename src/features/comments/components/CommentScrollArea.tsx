import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Comment } from '../state/Comment';
import type { CommentGroupProps } from './CommentGroup';
import { CommentGroup } from './CommentGroup';
import type { CommentListProps } from './CommentList';
import { CommentList } from './CommentList';
import { toGroup } from './toRow';

export type OpenChannel = (channelId: string, channelProfileImg: string, nickName: string) => void;

interface CommentActions {
  onClickCommentOptionButton?: (comment: Comment) => void;
  onClickCommentLikeButton?: (comment: Comment) => void;
  onClickReplyButton?: (comment: Comment) => void;
  onClickReplyMoreButton?: (comment: Comment) => void;
  /** Without it pictures and names lead nowhere. */
  onClickChannelInfoPress?: OpenChannel;
}

type CommentLook = Pick<CommentGroupProps, 'exposureType' | 'getReplyText' | 'getSubscribeEmoticonUrl'>;

export interface CommentScrollAreaProps extends CommentListProps, CommentActions, CommentLook {
  vodCommentList: Comment[];
}

interface ItemProps extends CommentActions, CommentLook {
  comment: Comment;
}

/** Drawn again only when its comment changes. For that the handlers must stay the same functions. */
const Item = memo(function Item({
  comment,
  onClickCommentOptionButton,
  onClickCommentLikeButton,
  onClickReplyButton,
  onClickReplyMoreButton,
  onClickChannelInfoPress,
  ...look
}: ItemProps) {
  const openChannel =
    onClickChannelInfoPress &&
    (() => onClickChannelInfoPress(comment.channelId, comment.channelProfileImg, comment.nickName));
  return (
    <CommentGroup
      {...look}
      {...toGroup(comment)}
      onClickChannelInfoPress={openChannel}
      onClickChannelName={openChannel}
      onClickCommentOptionButton={() => onClickCommentOptionButton?.(comment)}
      onClickCommentLikeButton={() => onClickCommentLikeButton?.(comment)}
      onClickReplyButton={() => onClickReplyButton?.(comment)}
      onClickReplyMoreButton={() => onClickReplyMoreButton?.(comment)}
    />
  );
});

/** The comments under a video. */
export function CommentScrollArea({
  vodCommentList,
  exposureType,
  getReplyText,
  getSubscribeEmoticonUrl,
  onClickCommentOptionButton,
  onClickCommentLikeButton,
  onClickReplyButton,
  onClickReplyMoreButton,
  onClickChannelInfoPress,
  contentContainerStyle,
  ...list
}: CommentScrollAreaProps) {
  const row = {
    exposureType,
    getReplyText,
    getSubscribeEmoticonUrl,
    onClickCommentOptionButton,
    onClickCommentLikeButton,
    onClickReplyButton,
    onClickReplyMoreButton,
    onClickChannelInfoPress,
  };
  return (
    <CommentList
      {...list}
      comments={vodCommentList}
      contentContainerStyle={[styles.rows, contentContainerStyle]}
      renderComment={(comment) => <Item {...row} comment={comment} />}
    />
  );
}

const styles = StyleSheet.create({ rows: { gap: 4 } });
