import { toPhoneOrientation } from './toPhoneOrientation';

it.each([
  ['upright', { x: 0, y: -9.8 }, 'PORTRAIT'],
  ['on its left side, the top to the left', { x: -9.8, y: 1 }, 'LANDSCAPE-LEFT'],
  ['on its right side', { x: 9, y: -3 }, 'LANDSCAPE-RIGHT'],
  ['upside down', { x: 1, y: 9 }, 'PORTRAIT-UPSIDEDOWN'],
  ['at a slant', { x: 7, y: -6.8 }, 'LANDSCAPE-LEFT'],
  ['flat on a table', { x: 0.3, y: -0.8 }, 'LANDSCAPE-LEFT'],
] as const)('a phone %s, before on its left side', (_name, pull, expected) => {
  expect(toPhoneOrientation(pull, 'LANDSCAPE-LEFT')).toBe(expected);
});
