import { useState } from 'react';
import type { Comment } from '../state/Comment';
import type { CommentPages } from './useCommentPages';

/**
 * The comment in the preview box. The first one that was loaded stays there, whatever is written later and however the
 * comments are sorted, until it is deleted or its author is blocked.
 */
export function usePreviewComment({ comments, isComplete }: CommentPages, blocked: ReadonlySet<string>) {
  const [chosen, setChosen] = useState<Comment>();
  const now = chosen && comments.find(({ idx }) => idx === chosen.idx);
  // A comment that isn't among the loaded ones may stand further down in another order.
  const isThere = chosen && !blocked.has(chosen.channelId) && (now || !isComplete);
  const next = isThere ? (now ?? chosen) : comments.find(({ isBlock }) => !isBlock);
  if (next !== chosen) setChosen(next);

  return {
    firstComment: next,
    /** To be called when the member has deleted a comment, which may not be among the loaded ones. */
    forget: ({ idx }: Comment) => setChosen((chosen) => (chosen?.idx === idx ? undefined : chosen)),
  };
}
