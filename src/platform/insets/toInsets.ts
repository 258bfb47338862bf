import type { WindowState } from '../browser/protocol';
import type { Insets } from './types';

const none: Insets = { top: 0, bottom: 0, left: 0, right: 0 };

/** The insets of the two phones that a browser plays. On iOS the screen's shape takes its part even without bars. */
export function toInsets(isIos: boolean, { orientation, areBarsHidden }: WindowState, isFloating = false): Insets {
  if (!isIos) return areBarsHidden || isFloating ? none : { ...none, top: 24, bottom: 24 };
  return orientation === 'PORTRAIT' ? { ...none, top: 47, bottom: 34 } : { top: 0, bottom: 21, left: 47, right: 47 };
}
