import type { ColorKey } from '@/design/tokens';

const steps: [from: number, color: ColorKey][] = [
  [1000, 'chat/chatStreamer'],
  [500, 'chat/chatPalePink'],
  [200, 'chat/chatGreen'],
  [100, 'chat/chatBrown'],
  [20, 'accent/accentSecondary'],
];

/** The background colour of a gift, by its number of gems. */
export const getGemColor = (gems: number): ColorKey =>
  steps.find(([from]) => gems >= from)?.[1] ?? 'chat/chatDefault';
