import type { BirthPart } from '@/components/fields/toBirthDigits';

export type Birth = Record<BirthPart, string>;

const MINIMUM_AGE = 16;

const rules: Record<BirthPart, RegExp> = {
  year: /^(19|20)\d\d$/,
  month: /^(0?[1-9]|1[0-2])$/,
  day: /^(0?[1-9]|[12]\d|3[01])$/,
};
const parts = Object.keys(rules) as BirthPart[];

/** A month or a day that isn't typed yet counts as the first. 31 February becomes a day in March. */
const toDate = ({ year, month, day }: Birth) => new Date(Number(year), Number(month || 1) - 1, Number(day || 1));

function isOldEnough(birth: Birth, now: number) {
  const latest = new Date(now);
  latest.setFullYear(latest.getFullYear() - MINIMUM_AGE);
  return birth.year.length === 4 && toDate(birth) <= latest;
}

/** Whether all parts are typed and valid, and the person is old enough. */
export const isBirthTyped = (birth: Birth, now: number) =>
  parts.every((part) => rules[part].test(birth[part])) && isOldEnough(birth, now);

/** The key of the text that tells what is wrong with a date of birth, as far as it is typed. */
export function findBirthError(birth: Birth, now: number) {
  const typed = parts.filter((part) => birth[part]);
  if (typed.length === 0) return undefined;
  if (typed.some((part) => !rules[part].test(birth[part]))) return 'membership.invalidBirthText';
  if (!isOldEnough(birth, now)) return 'membership.disallowedBirthText';
  // A day that the month doesn't have, such as 31 February, has become one of the next month.
  return toDate(birth).getDate() === Number(birth.day || 1) ? undefined : 'membership.invalidBirthText';
}
