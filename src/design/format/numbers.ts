/** One decimal at most. */
const toShort = (value: number) => value.toFixed(1).replace(/\.0$/, '');

/** 1500 gives "1.5K". The unit is chosen first, so 999950 gives "1000K". Below 1000 the number stays as it is. */
export function formatBigNumberCount(count?: number, suffixes = ['', 'K', 'M', 'B']): string {
  let value = count ?? 0;
  if (value < 1000) return `${value}${suffixes[0]}`;
  let unit = 0;
  do {
    value /= 1000;
    unit += 1;
  } while (value >= 1000 && unit < suffixes.length - 1);
  return `${toShort(value)}${suffixes[unit]}`;
}

/** For whole numbers. A missing one is 0. */
export const formatCommaNumber = (value?: number): string => `${value ?? 0}`.replace(/\B(?=(\d{3})+$)/g, ',');

/** As above, but there is no text for a missing number. */
export const toNumberWithCommas = (value?: number): string | undefined =>
  value == null ? undefined : formatCommaNumber(value);

/** Viewers and views on cards: in full below 10000, short from there on. */
export const formatViewerCount = (count = 0): string =>
  count !== 0 && count < 10_000 ? formatCommaNumber(count) : formatBigNumberCount(count);

/** Counts of a category: thousands are the largest unit, and 1000 itself has no comma. */
export function formatNumberCateData(value: number): string {
  if (value > 9999) return `${toShort(value / 1000)}K`;
  return value > 1000 ? formatCommaNumber(value) : `${value}`;
}

/** Grouped as the locale writes it. */
export const formatPriceNumber = (value?: number, locale = 'en-US'): string => (value ?? 0).toLocaleString(locale);
