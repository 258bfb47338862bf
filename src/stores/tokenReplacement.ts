import { eventEmitter } from '@/platform/eventEmitter';

const EVENT = 'token_replaced';

/**
 * Hears that the server had ended an access token before its time, and that there is a new one. What was asked with the
 * old one may have been answered as to a guest.
 */
export const onTokenReplacement = (listener: () => void) => eventEmitter.addListener(EVENT, listener);

let lastRefused = '';

/** Requests that were refused together tell of it once. */
export function announceTokenReplacement(refused: string) {
  if (refused === lastRefused) return;
  lastRefused = refused;
  eventEmitter.emit(EVENT, undefined);
}
