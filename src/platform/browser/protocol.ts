/**
 * What the phone frame and the application in it tell each other, as `postMessage` records. The frame page and the
 * browser sides of `src/platform` share these types; tests may post the same records to a page without a frame.
 */

/** What a hand, or the world, does to the phone. */
export type PhoneSignal =
  | { type: 'back' }
  | { type: 'orientation'; orientation: PhoneOrientation }
  | { type: 'keyboard'; height: number }
  | { type: 'appState'; state: 'active' | 'background' }
  | { type: 'network'; network: PhoneNetwork };

/** What the application asks of its phone. */
export type PhoneRequest =
  | { type: 'ready' }
  | { type: 'exit' }
  | { type: 'lockOrientation'; lock: PhoneOrientation | 'any' };

export type PhoneOrientation = 'portrait' | 'landscape';

export type PhoneNetwork = 'wifi' | 'cellular' | 'none';
