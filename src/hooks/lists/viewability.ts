import type { ViewabilityConfig } from 'react-native';

/** What a list says of its wholly visible items. */
export interface ViewableItems {
  viewableItems: { index: number | null }[];
}

/**
 * Counts wholly visible items, from the first scrolling on. Positions are fractions of a pixel on phones, so "wholly"
 * leaves room for their rounding.
 */
export const viewConfig: ViewabilityConfig = {
  itemVisiblePercentThreshold: 99.9,
  minimumViewTime: 0,
  waitForInteraction: true,
};
