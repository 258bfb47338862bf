import { isChannelAddable } from './isChannelAddable';

const now = '2024-06-30T12:00:00Z';

it.each([
  ['one channel, however new', 1, now, true],
  ['two channels after 29 days', 2, '2024-06-01T11:00:00Z', false],
  ['two channels after 30 days', 2, '2024-05-31T12:00:00Z', true],
  ['two channels and no date', 2, undefined, false],
  ['two channels and a date that can not be read', 2, 'soon', false],
  ['three channels', 3, '2020-01-01T00:00:00Z', false],
  ['a list that has not come', 0, undefined, false],
  ['none that is active, after 30 days', 0, '2020-01-01T00:00:00Z', true],
])('offers another channel or not: %s', (_name, count, lastCreatedDate, isOffered) => {
  expect(isChannelAddable(count, lastCreatedDate, now)).toBe(isOffered);
});
