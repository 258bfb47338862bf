import { useState } from 'react';
import type { Comment } from '../state/Comment';
import type { CommentPages } from './useCommentPages';

/**
 * The comment that stands for all: the first one that came, whatever comes after it and in whatever order. Another one
 * takes its place when it is gone, or its author is blocked.
 */
export function usePreviewComment({ comments, isComplete }: CommentPages, blocked: ReadonlySet<string>) {
  const [chosen, setChosen] = useState<Comment>();
  const now = chosen && comments.find(({ idx }) => idx === chosen.idx);
  // One that isn't loaded may stand further down, in another order.
  const isThere = chosen && !blocked.has(chosen.channelId) && (now || !isComplete);
  const next = isThere ? (now ?? chosen) : comments.find(({ isBlock }) => !isBlock);
  if (next !== chosen) setChosen(next);

  return {
    firstComment: next,
    /** For one that the member has deleted: it may not have been loaded at all. */
    forget: ({ idx }: Comment) => setChosen((chosen) => (chosen?.idx === idx ? undefined : chosen)),
  };
}
