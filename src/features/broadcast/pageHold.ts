import type { OtherPageChange } from './state/createBroadcastSlice';
import { useBroadcastStore } from './state/useBroadcastStore';

/**
 * The pages of one browser share the sign-in. When another page changes it, a stream keeps its channel and its chat
 * until the studio is left.
 */
export function keepsChannel(): boolean {
  const { startBroadcast, otherPage } = useBroadcastStore.getState();
  return startBroadcast || otherPage !== undefined;
}

/** Tells the studio what another page has changed. Returns false when this page can be reloaded at once. */
export function holdPage(change: OtherPageChange): boolean {
  const { notice, otherPage, setOtherPage } = useBroadcastStore.getState();
  // While a notice shows, the member has yet to read why the stream is over.
  if (!keepsChannel() && !notice) return false;
  if (otherPage !== 'member') setOtherPage(change);
  return true;
}
