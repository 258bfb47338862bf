import { toBirthDigits } from './toBirthDigits';

it.each([
  ['year', '1984', '1984'],
  ['year', '19a8-0', '198'],
  ['year', '19845', '1984'],
  ['month', '1x2', '1'],
  ['day', '٣1', '1'],
] as const)('%s: %s → %s', (part, text, digits) => {
  expect(toBirthDigits(part, text)).toBe(digits);
});
