import type { SubscribeStyleInfo } from '@/api/records/items';

/**
 * The address of the badge for so many months, that of the highest step reached; nothing below the first step. Without
 * any step the address is empty, and the badge's place stays free.
 */
export function getMonthBadge(months: number, steps?: SubscribeStyleInfo['BadgeInfo']): string | undefined {
  if (months < 0 || !steps) return undefined;
  if (!steps.length) return '';
  const reached = steps.filter(({ subMonth }) => subMonth <= months);
  return reached.sort((one, other) => one.subMonth - other.subMonth).at(-1)?.badgeUrl;
}
