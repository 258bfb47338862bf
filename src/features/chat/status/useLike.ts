import { useEffect, useRef, useState } from 'react';

interface Like {
  /** Whether the member likes the stream. Changes already at the press, and back when the server refuses. */
  isLike: boolean;
  likeCnt?: number;
  /** Answers whether the like may change. */
  onClickLike: () => Promise<boolean>;
}

/** A like that shows at once, and its count with it, until the server tells a new number. */
export function useLike({ isLike, likeCnt, onClickLike }: Like) {
  const [isLiked, setIsLiked] = useState(isLike);
  /** Whether `likeCnt` holds the member's own like; unset while nobody has pressed since it arrived. */
  const [isCounted, setIsCounted] = useState<boolean>();
  const isPending = useRef(false);

  useEffect(() => setIsLiked(isLike), [isLike]);
  useEffect(() => setIsCounted(undefined), [likeCnt]);

  async function press() {
    if (isPending.current) return;
    isPending.current = true;
    try {
      if (!(await onClickLike())) return;
      setIsLiked(!isLiked);
      setIsCounted((isCounted = isLiked) => isCounted);
    } finally {
      isPending.current = false;
    }
  }

  const ownLike = isCounted === undefined ? 0 : Number(isLiked) - Number(isCounted);
  return { isLiked, likeCount: likeCnt == null ? undefined : likeCnt + ownLike, press };
}
