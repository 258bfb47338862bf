import { useIsFocused } from '@react-navigation/native';
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

interface FirstAnswersProps {
  /** All that the screen shows. */
  queries: Pick<UseQueryResult, 'data' | 'isLoading' | 'isError' | 'refetch'>[];
  cover: ReactNode;
  /** The cover stays until all queries have answered, not only the first one. */
  isWhole?: boolean;
}

/**
 * Covers a list until its first query has answered. It has to stand after the list. Failed queries are sent again each
 * time the screen is opened again; when the network returns, the query client does that by itself.
 */
export function FirstAnswers({ queries, cover, isWhole = false }: FirstAnswersProps) {
  const isFocused = useIsFocused();
  const askAgain = useEffectEvent(() => {
    for (const { isError, refetch } of queries) if (isError) void refetch();
  });
  useEffect(() => {
    if (isFocused) askAgain();
  }, [isFocused]);

  const isWaiting = queries.some(({ isLoading }) => isLoading) && (isWhole || queries.every(({ data }) => !data));
  return isWaiting && <View style={[styles.cover, !isWhole && styles.passable]}>{cover}</View>;
}

const styles = StyleSheet.create({
  cover: StyleSheet.absoluteFill,
  /** Lets fingers through, so that the list beneath the cover can be pulled. */
  passable: { pointerEvents: 'none' },
});
