import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { CommentContent } from './CommentRow';
import { CommentRow } from './CommentRow';

interface ReplyListItemProps extends CommentContent {
  isLikeDisabled?: boolean;
  /** A press on the picture or on the name. */
  onClickChannelName?: () => void;
  onClickLikeButton?: () => void;
  onClickOptionButton?: () => void;
}

/** One reply, under its comment. */
export const ReplyListItem = memo(function ReplyListItem(props: ReplyListItemProps) {
  return <CommentRow {...props} avatarSize="24" hasOptions onClickAvatar={props.onClickChannelName} style={styles.row} />;
});

const styles = StyleSheet.create({ row: { paddingLeft: 48 } });
