import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { isLost } from '@/api/isLost';
import { useNextPage } from '@/hooks/lists/useNextPage';
import { onChannelSwitch, onSessionStart } from '@/stores/session';
import type { Comment } from '../state/Comment';

export interface CommentPages {
  comments: Comment[];
  /** How many comments there are, loaded or not; absent until the server has told. */
  totalCnt?: number;
  /** The first page is on its way. */
  isLoading: boolean;
  /** The first page couldn't be loaded. */
  isLost: boolean;
  fetchNextPage: () => void;
}

/** The comments of a paged query, those of blocked authors marked. `toComments` must stay the same function. */
export function useCommentPages<Page extends { totalCnt: number }>(
  query: UseInfiniteQueryResult<InfiniteData<Page>>,
  toComments: (page: Page) => Comment[],
  blocked: ReadonlySet<string>,
): CommentPages {
  const { data, isLoading, refetch } = query;
  const fetchNextPage = useNextPage(query);

  const showOwnLikes = useEffectEvent(() => data && void refetch());
  useEffect(() => {
    const removals = [onSessionStart, onChannelSwitch].map((listen) => listen(() => showOwnLikes()));
    return () => removals.forEach((remove) => remove());
  }, []);

  const comments = useMemo(() => {
    const mark = (comment: Comment) => (blocked.has(comment.channelId) ? { ...comment, isBlock: true } : comment);
    return data?.pages.flatMap((page) => toComments(page).map(mark)) ?? [];
  }, [data, toComments, blocked]);

  return {
    comments,
    totalCnt: data?.pages[0]?.totalCnt,
    isLoading,
    isLost: isLost(query),
    fetchNextPage,
  };
}
