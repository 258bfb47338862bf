import { useEffect } from 'react';
import { announce } from '@/platform/announce';

/** Has screen readers say an error when it appears. Returns the role of the view that shows it. */
export function useSpokenError(status: string | undefined, text = '') {
  const error = status === 'error' ? text : '';
  useEffect(() => {
    if (error) announce(error);
  }, [error]);
  return error ? 'alert' : undefined;
}
