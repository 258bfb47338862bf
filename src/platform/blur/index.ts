import type { BlurBehind } from './types';

/** Phones show what lies behind as it is, under the view's own colour. */
export const blurBehind: BlurBehind = () => ({});
