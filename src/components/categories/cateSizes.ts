import type { ViewStyle } from 'react-native';
import type { CardSection } from '@/components/thumbnails/getThumbCommonSize';
import type { ScreenMode } from '@/stores/useDeviceStyleStore';

export type CateCardSize = 'md' | 'lg';

/** A card's share of the window's width: on a narrow screen, and on a wide one. */
const shares: Record<CateCardSize, [number, number]> = { md: [0.2722, 0.21], lg: [0.35, 0.26] };

/** A strip's card takes a share of the window. A grid has 2 or 4 columns, 8 apart, with 12 at both sides. */
function getWidth(section: CardSection, size: CateCardSize, screenMode: ScreenMode, windowWidth: number): number {
  const isNarrow = screenMode === 'm2';
  if (section === 'column') return isNarrow ? (windowWidth - 32) / 2 : (windowWidth - 48) / 4;
  return windowWidth * shares[size][isNarrow ? 0 : 1];
}

export const getSizeCateImage = (...card: Parameters<typeof getWidth>): ViewStyle => ({
  width: getWidth(...card),
  aspectRatio: 3 / 4,
});

export const getSizeCateInfo = (...card: Parameters<typeof getWidth>): ViewStyle => ({ width: getWidth(...card) });
