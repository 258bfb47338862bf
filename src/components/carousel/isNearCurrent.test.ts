import { isNearCurrent } from './isNearCurrent';

it.each([
  [5, 0, [0, 1, 4]],
  [5, 4, [0, 3, 4]],
  [2, 1, [0, 1]],
  [1, 0, [0]],
])('of %i cards, with card %i in the centre, these are near', (length, current, near) => {
  const all = Array.from({ length }, (_, index) => index);
  expect(all.filter((index) => isNearCurrent(index, current, length))).toEqual(near);
});
