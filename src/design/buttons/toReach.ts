import type { Insets } from 'react-native';

/** The smallest width and height that a fingertip hits safely. */
const FINGERTIP = 44;

/** The `hitSlop` of a control that looks smaller than a fingertip. Without a width it only grows up and down. */
export function toReach(height: number, width = FINGERTIP): Insets | undefined {
  const vertical = Math.max(0, (FINGERTIP - height) / 2);
  const horizontal = Math.max(0, (FINGERTIP - width) / 2);
  if (!vertical && !horizontal) return undefined;
  return { top: vertical, bottom: vertical, left: horizontal, right: horizontal };
}
