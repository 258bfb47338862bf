import type { OtherPageChange } from './state/createBroadcastSlice';
import { useBroadcastStore } from './state/useBroadcastStore';

/**
 * Pages of one browser share the sign-in. What another one changes leaves a stream its channel and its chat, until the
 * studio is left.
 */
export function keepsChannel(): boolean {
  const { startBroadcast, otherPage } = useBroadcastStore.getState();
  return startBroadcast || otherPage !== undefined;
}

/** Tells the studio what another page has changed. False where nothing keeps this page from beginning anew. */
export function holdPage(change: OtherPageChange): boolean {
  const { notice, otherPage, setOtherPage } = useBroadcastStore.getState();
  // Somebody has yet to read why the stream is over.
  if (!keepsChannel() && !notice) return false;
  if (otherPage !== 'member') setOtherPage(change);
  return true;
}
