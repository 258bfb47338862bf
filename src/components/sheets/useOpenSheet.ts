import { useEffect } from 'react';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { addOpenSheet } from './openSheets';

/** Counts what lies over a view without being a sheet among the open ones, which close before another view takes over. */
export function useOpenSheet(isOpen: boolean, close: () => void) {
  const handlers = useStableHandlers({ close });
  useEffect(() => (isOpen ? addOpenSheet(handlers.close) : undefined), [isOpen, handlers]);
}
