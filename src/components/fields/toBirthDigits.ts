export type BirthPart = 'year' | 'month' | 'day';

export const birthLengths: Record<BirthPart, number> = { year: 4, month: 2, day: 2 };

/** The length limit counts what was typed or pasted, digits or not. */
export const toBirthDigits = (part: BirthPart, text: string) =>
  text.slice(0, birthLengths[part]).replace(/[^0-9]/g, '');
