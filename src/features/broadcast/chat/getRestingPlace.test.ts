import { getRestingPlace } from './getRestingPlace';

const LOW = 700;
const HIGH = 266;

it.each([
  ['just below the high place', HIGH + 20, HIGH],
  ['above the middle', 482, HIGH],
  ['in the middle', 483, LOW],
  ['below it', 484, LOW],
])('let go %s', (_where, top, place) => {
  expect(getRestingPlace(top, [LOW, HIGH])).toBe(place);
});

it('goes back up from close by, even where the low place is closer', () => {
  expect(getRestingPlace(125, [130, 100])).toBe(100);
});
