import type { ReactElement, Ref } from 'react';
import type { FlatList } from 'react-native';
import type { FlatListPropsWithLayout } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import type { Comment } from '../state/Comment';

export type CommentListHandle = FlatList<Comment>;

/** What a list of comments takes: the properties of the list that it is made of, but for those that it sets itself. */
export interface CommentListProps extends Partial<
  Omit<FlatListPropsWithLayout<Comment>, 'data' | 'renderItem' | 'keyExtractor' | 'onEndReached'>
> {
  ref?: Ref<CommentListHandle>;
  /** The list nears its end. */
  onEndReached?: () => void;
}

interface Props extends CommentListProps {
  comments: Comment[];
  renderComment: (comment: Comment) => ReactElement;
}

/** The scrolling ground of comments and of replies. */
export const CommentList = ({ ref, comments, renderComment, ...list }: Props) => (
  <Animated.FlatList
    // The first comments get a new list: one that began empty may not notice them, and then never asks for more.
    key={comments.length > 0 ? 'filled' : 'empty'}
    removeClippedSubviews
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    {...list}
    ref={ref}
    data={comments}
    keyExtractor={({ idx }) => `${idx}`}
    renderItem={({ item }) => renderComment(item)}
  />
);
