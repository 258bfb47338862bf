import type { UseQueryResult } from '@tanstack/react-query';
import { toFailureText } from '@/api/toFailureText';
import { EmptyBox } from '@/design/EmptyBox';

interface EmptyAnswerProps {
  query: Pick<UseQueryResult, 'isFetching' | 'error'>;
  /** What an empty list means. */
  text: string;
}

/** What an empty list shows: nothing while its request runs, and the error if that failed, in place of `text`. */
export function EmptyAnswer({ query: { isFetching, error }, text }: EmptyAnswerProps) {
  if (isFetching) return null;
  return <EmptyBox text={error ? toFailureText(error) : text} />;
}
