import type { UseQueryResult } from '@tanstack/react-query';
import { toFailureText } from '@/api/toFailureText';
import { EmptyBox } from '@/design/EmptyBox';

interface EmptyAnswerProps {
  query: Pick<UseQueryResult, 'isLoading' | 'isFetching' | 'error'>;
  /** What an empty list means. */
  text: string;
}

/** Stands in an empty list: nothing while an answer is awaited, and no "nothing there" for an answer that never came. */
export function EmptyAnswer({ query: { isLoading, isFetching, error }, text }: EmptyAnswerProps) {
  if (isLoading || (error && isFetching)) return null;
  return <EmptyBox text={error ? toFailureText(error) : text} />;
}
