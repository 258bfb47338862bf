import type { ScreenMode } from '@/stores/useDeviceStyleStore';

/** A horizontal strip of cards, or a list of one or two columns. */
export type CardSection = 'swipe' | 'column';

/** Columns leave 12 at both sides of a window of this width, and 8 between two of them. */
export function getThumbCommonSize(section: CardSection, screenMode: ScreenMode, width: number) {
  const isNarrow = screenMode === 'm2';
  const columnWidth = isNarrow ? width - 24 : (width - 32) * 0.5;
  return { width: section === 'column' ? columnWidth : width * (isNarrow ? 0.75 : 0.44), aspectRatio: 16 / 9 };
}
