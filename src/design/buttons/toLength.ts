import type { DimensionValue } from 'react-native';

/** Widths come as text, such as "50%" or "92px". Only a browser knows the unit. */
export const toLength = (length?: DimensionValue | `${number}px`): DimensionValue | undefined =>
  typeof length === 'string' && length.endsWith('px') ? parseFloat(length) : (length as DimensionValue);
