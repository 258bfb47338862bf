import { cutTitle } from './cutTitle';

const FAMILY = '👨‍👩‍👧';
const THUMB = '👍🏽';

it.each([
  ['stays as it is', 70, '', 70],
  ['loses what is too much', 71, '', 70],
  ['keeps a character that just fits', 70 - FAMILY.length, FAMILY, 70],
  ['keeps no half of a pair', 69, '🎤', 69],
  ['keeps no part of a family', 66, FAMILY, 66],
  ['keeps no thumb without its colour', 68, THUMB, 68],
])('a title %s', (_rule, letters, end, length) => {
  const title = 'x'.repeat(letters) + end;
  expect(cutTitle(title)).toBe(title.slice(0, length));
});
