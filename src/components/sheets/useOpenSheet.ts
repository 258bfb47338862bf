import { useEffect } from 'react';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { addOpenSheet } from './openSheets';

/** Lets a layer that is no sheet count as an open one: all of these close before another view takes over. */
export function useOpenSheet(isOpen: boolean, close: () => void) {
  const handlers = useStableHandlers({ close });
  useEffect(() => (isOpen ? addOpenSheet(handlers.close) : undefined), [isOpen, handlers]);
}
