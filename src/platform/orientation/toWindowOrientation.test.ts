import { toWindowOrientation } from './toWindowOrientation';

it.each([
  ['PORTRAIT', 'LANDSCAPE-LEFT', true, 'PORTRAIT', 'PORTRAIT'],
  ['LANDSCAPE-RIGHT', 'PORTRAIT', true, 'PORTRAIT', 'LANDSCAPE-RIGHT'],
  [null, 'LANDSCAPE-LEFT', true, 'PORTRAIT', 'LANDSCAPE-LEFT'],
  [null, 'LANDSCAPE-LEFT', false, 'PORTRAIT', 'PORTRAIT'],
  [null, 'PORTRAIT-UPSIDEDOWN', true, 'LANDSCAPE-LEFT', 'LANDSCAPE-LEFT'],
] as const)('lock %s, phone %s, auto-rotate %s, window %s → %s', (lock, orientation, isAutoRotateOn, now, expected) => {
  expect(toWindowOrientation(lock, { orientation, isAutoRotateOn }, now)).toBe(expected);
});
