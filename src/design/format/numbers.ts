/** One decimal at most. */
const toShort = (value: number) => value.toFixed(1).replace(/\.0$/, '');

/** A count that the server may have left out. Nothing is shown for it then, since "0" would look like an answer. */
type Count = number | null | undefined;

/** The count on a card, which may come as a text. An empty one is none. */
export const toCount = (value: Count | string): number | undefined =>
  value == null || value === '' ? undefined : Number(value);

/** 1500 gives "1.5K". The unit is chosen first, so 999950 gives "1000K". Below 1000 the number stays as it is. */
export function formatBigNumberCount(count: Count, suffixes = ['', 'K', 'M', 'B']): string {
  if (count == null) return '';
  let value = count;
  if (value < 1000) return `${value}${suffixes[0]}`;
  let unit = 0;
  do {
    value /= 1000;
    unit += 1;
  } while (value >= 1000 && unit < suffixes.length - 1);
  return `${toShort(value)}${suffixes[unit]}`;
}

/** A whole number with commas between its thousands; an empty text for a missing one. */
export const formatCommaNumber = (value: Count): string => `${value ?? ''}`.replace(/\B(?=(\d{3})+$)/g, ',');

/** A whole number with commas between its thousands; no text for a missing one. */
export const toNumberWithCommas = (value: Count): string | undefined =>
  value == null ? undefined : formatCommaNumber(value);

/** Viewers and views on cards: in full below 10000, short from there on. */
export const formatViewerCount = (count: Count): string =>
  count && count < 10_000 ? formatCommaNumber(count) : formatBigNumberCount(count);

/** Counts of a category: thousands are the largest unit, and 1000 itself has no comma. */
export function formatNumberCateData(value: Count): string {
  if (value == null) return '';
  if (value > 9999) return `${toShort(value / 1000)}K`;
  return value > 1000 ? formatCommaNumber(value) : `${value}`;
}

/** Grouped as the locale writes it. */
export const formatPriceNumber = (value: Count, locale = 'en-US'): string => value?.toLocaleString(locale) ?? '';

/** "1.5K Followers", or an empty text when the count is missing. */
export const formatCountOf = (count: Count, name: string): string =>
  count == null ? '' : `${formatBigNumberCount(count)} ${name}`;
