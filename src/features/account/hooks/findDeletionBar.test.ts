import { findDeletionBar } from './findDeletionBar';

const now = '2024-06-30T12:00:00Z';

it.each([
  ['another channel, however old', 'other', '2020-01-01T00:00:00Z', 'accountmanagement.deleteChannelTypeValidation'],
  ['the current one after 29 days', 'own', '2024-05-31T12:00:01Z', 'accountmanagement.deleteChannelTimeValidation'],
  ['the current one after 30 days', 'own', '2024-05-31T12:00:00Z', undefined],
])('tells what keeps a channel from being deleted: %s', (_name, channelId, createDate, bar) => {
  expect(findDeletionBar({ channelId, createDate }, 'own', now)).toBe(bar);
});
