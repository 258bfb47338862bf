import { useState } from 'react';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import type { Comment } from '../state/Comment';

type Request = (comment: Comment) => Promise<unknown>;

interface Requests {
  like: Request;
  unlike: Request;
}

/** Keeps the comments whose likes were answered, each with its new record, and the lists that show these. */
const toLikes = (answered: ReadonlyMap<Comment, Comment>) => ({ answered, lists: new WeakMap<Comment[], Comment[]>() });

/**
 * Likes comments, and shows an answered like at once, since a long list takes seconds to load again. The server's new
 * record then takes the place of the one that is kept here.
 */
export function useCommentLikes(requests: Requests) {
  const [{ answered, lists }, setLikes] = useState(() => toLikes(new Map()));
  const likeOnce = useOneAtATime();

  const withLike = (comment: Comment): Comment => {
    const next = answered.get(comment);
    return next ? withLike(next) : comment;
  };

  /** The same list each time: a new one would draw all the rows anew. */
  const withLikes = (comments: Comment[]): Comment[] => {
    const known = lists.get(comments) ?? comments.map(withLike);
    lists.set(comments, known);
    return known;
  };

  return {
    withLike,
    withLikes,
    like: (comment: Comment, isLike: boolean) =>
      likeOnce(async () => {
        await requests[isLike ? 'like' : 'unlike'](comment);
        const likeCnt = comment.likeCnt + Number(isLike) - Number(comment.isLike);
        const liked = { ...comment, isLike, likeCnt };
        setLikes((earlier) => toLikes(new Map(earlier.answered).set(comment, liked)));
      }, comment.idx),
  };
}
