import type { ViewabilityConfig } from 'react-native';

/** What a list says of its wholly visible items. */
export interface ViewableItems {
  viewableItems: { index: number | null }[];
}

/** Counts wholly visible items. Positions are fractions of a pixel on phones, so "wholly" leaves room for their rounding. */
export const earlyViewConfig: ViewabilityConfig = { itemVisiblePercentThreshold: 99.9, minimumViewTime: 0 };

/** The same from the first scrolling on. */
export const viewConfig: ViewabilityConfig = { ...earlyViewConfig, waitForInteraction: true };
