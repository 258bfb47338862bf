import { formatCommaNumber } from '@/design/format/numbers';

/** The fraction keeps its digits: "2,500.75". */
export function numberWithCommas(value: number): string {
  const [whole, ...fraction] = `${value}`.split('.');
  return [formatCommaNumber(Number(whole)), ...fraction].join('.');
}
