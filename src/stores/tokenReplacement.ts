import { eventEmitter } from '@/platform/eventEmitter';

const EVENT = 'token_replaced';

/**
 * Hears that the server had ended an access token early, and that a new one has replaced it. Requests that carried the
 * old one may have been answered as for a guest.
 */
export const onTokenReplacement = (listener: () => void) => eventEmitter.addListener(EVENT, listener);

let lastRefused = '';

/** Several requests may be refused with the same token. The listeners hear of it once. */
export function announceTokenReplacement(refused: string) {
  if (refused === lastRefused) return;
  lastRefused = refused;
  eventEmitter.emit(EVENT, undefined);
}
