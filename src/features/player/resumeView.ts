import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { usePipStore } from '@/stores/usePipStore';
import type { FloatingView } from './state/createFloatingView';

/** Brings an open view back to full size after a sign-in, and fetches what the server answers members differently. */
export function resumeView(view: FloatingView, client: QueryClient, queryKeys: QueryKey[]) {
  if (view.getOpening() === undefined) return;
  queryKeys.forEach((queryKey) => void client.invalidateQueries({ queryKey }));
  view.handleEntryPlayerScreen();
  usePipStore.getState().setIsCustomPip(true);
}
