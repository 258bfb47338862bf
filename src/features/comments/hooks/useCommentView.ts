import { useCallback, useRef, useState } from 'react';
import { useLater } from '@/hooks/useLater';
import type { CommentListHandle } from '../components/CommentList';
import type { Comment, CommentListType } from '../state/Comment';

/** A list that was changed has its new rows by then. */
const SCROLL_DELAY = 200;

/** Which list is shown, and how far it is scrolled. */
export function useCommentView() {
  const [wantedType, setListype] = useState<CommentListType>('comment');
  const [replyCommentIdx, setReplyCommentIdx] = useState(0);
  const commentFlatlistRef = useRef<CommentListHandle>(null);
  const replyFlatlistRef = useRef<CommentListHandle>(null);
  const lists = { comment: commentFlatlistRef, reply: replyFlatlistRef };
  const later = useLater();

  const scrollToTop = (animated: boolean, types: (keyof typeof lists)[] = ['comment', 'reply']) =>
    types.forEach((type) => lists[type].current?.scrollToOffset({ offset: 0, animated }));

  /** The same function each time: a new one would draw all the rows anew. */
  const openReplies = useCallback(({ idx }: Comment) => {
    setReplyCommentIdx(idx);
    setListype('reply');
  }, []);

  return {
    replyCommentIdx,
    commentFlatlistRef,
    replyFlatlistRef,
    setListype,
    /** Replies don't outlast their comment, whoever has deleted it. */
    getListype: (selectReplyComment?: Comment): CommentListType =>
      wantedType === 'reply' && !selectReplyComment ? 'comment' : wantedType,
    openReplies,
    scrollToTop,
    /** Brings what has just changed there into sight. */
    showFirst: (...types: (keyof typeof lists)[]) => later(() => scrollToTop(true, types), SCROLL_DELAY),
  };
}
