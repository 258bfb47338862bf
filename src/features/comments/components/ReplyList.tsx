import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Comment } from '../state/Comment';
import type { CommentListProps } from './CommentList';
import { CommentList } from './CommentList';
import type { OpenChannel } from './CommentScrollArea';
import type { GetEmoticonUrl } from './CommentText';
import { ReplyListItem } from './ReplyListItem';
import { toRow } from './toRow';

interface ReplyRowProps {
  getSubscribeEmoticonUrl?: GetEmoticonUrl;
  /** What a blocked author has written can't be liked. */
  isBlockedLikeDisabled?: boolean;
  onClickReplyOptionButton?: (reply: Comment) => void;
  onClickReplyLikeButton?: (reply: Comment) => void;
  onClickChannelInfoPress?: OpenChannel;
}

export interface ReplyListProps extends CommentListProps, ReplyRowProps {
  vodReplyList: Comment[];
}

const Item = memo(function Item({
  reply,
  getSubscribeEmoticonUrl,
  isBlockedLikeDisabled,
  onClickReplyOptionButton,
  onClickReplyLikeButton,
  onClickChannelInfoPress,
}: ReplyRowProps & { reply: Comment }) {
  const { channelId, channelProfileImg, nickName, isBlock } = reply;
  return (
    <ReplyListItem
      {...toRow(reply)}
      getSubscribeEmoticonUrl={getSubscribeEmoticonUrl}
      isLikeDisabled={isBlockedLikeDisabled && isBlock}
      onClickChannelName={
        onClickChannelInfoPress && (() => onClickChannelInfoPress(channelId, channelProfileImg, nickName))
      }
      onClickOptionButton={() => onClickReplyOptionButton?.(reply)}
      onClickLikeButton={() => onClickReplyLikeButton?.(reply)}
    />
  );
});

export function ReplyList({
  vodReplyList,
  getSubscribeEmoticonUrl,
  isBlockedLikeDisabled,
  onClickReplyOptionButton,
  onClickReplyLikeButton,
  onClickChannelInfoPress,
  contentContainerStyle,
  ...list
}: ReplyListProps) {
  const row = {
    getSubscribeEmoticonUrl,
    isBlockedLikeDisabled,
    onClickReplyOptionButton,
    onClickReplyLikeButton,
    onClickChannelInfoPress,
  };
  return (
    <CommentList
      {...list}
      comments={vodReplyList}
      contentContainerStyle={[styles.rows, contentContainerStyle]}
      renderComment={(reply) => <Item {...row} reply={reply} />}
    />
  );
}

const styles = StyleSheet.create({ rows: { gap: 8 } });
