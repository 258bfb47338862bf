import { useRef, useState } from 'react';
import type { Comment } from '../state/Comment';

type Request = (comment: Comment) => Promise<unknown>;

interface Requests {
  like: Request;
  unlike: Request;
}

/**
 * Likes comments, and shows an answered like at once: a long list takes seconds to come again. The record that it then
 * brings takes the place of the one that stands here.
 */
export function useCommentLikes(requests: Requests) {
  const [answered, setAnswered] = useState<ReadonlyMap<Comment, Comment>>(() => new Map());
  const running = useRef(new Set<number>());

  const withLike = (comment: Comment): Comment => {
    const next = answered.get(comment);
    return next ? withLike(next) : comment;
  };

  return {
    withLike,
    /** One request at a time for each comment. */
    async like(comment: Comment, isLike: boolean) {
      if (running.current.has(comment.idx)) return;
      running.current.add(comment.idx);
      try {
        await requests[isLike ? 'like' : 'unlike'](comment);
        const likeCnt = comment.likeCnt + Number(isLike) - Number(comment.isLike);
        setAnswered((earlier) => new Map(earlier).set(comment, { ...comment, isLike, likeCnt }));
      } catch (error) {
        console.warn(String(error));
      } finally {
        running.current.delete(comment.idx);
      }
    },
  };
}
