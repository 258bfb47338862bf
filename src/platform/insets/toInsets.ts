import type { PhoneState, WindowState } from '../browser/protocol';
import type { Insets } from './types';

const none: Insets = { top: 0, bottom: 0, left: 0, right: 0 };

/** Where an Android's buttons stand: on the phone's lower end, however it is turned. */
export const buttonSides = { PORTRAIT: 'bottom', 'LANDSCAPE-LEFT': 'right', 'LANDSCAPE-RIGHT': 'left' } as const;

/** The insets of the two phones that a browser plays. On iOS the screen's shape takes its part even without bars. */
export function toInsets(
  isIos: boolean,
  { orientation, areBarsHidden }: WindowState,
  { isFloating, hasButtons }: Pick<PhoneState, 'isFloating' | 'hasButtons'>,
): Insets {
  if (isIos) return orientation === 'PORTRAIT' ? { ...none, top: 47, bottom: 34 } : { top: 0, bottom: 21, left: 47, right: 47 };
  if (areBarsHidden || isFloating) return none;
  return { ...none, top: 24, ...(hasButtons ? { [buttonSides[orientation]]: 48 } : { bottom: 24 }) };
}
