import type { SubscribeStatus } from '@/api/records/items';
import { getStatusAlert } from './getStatusAlert';

const none: SubscribeStatus = { isMonthlySubscription: false, isActiveSubscribe: false, isSubByOtherChannel: false };
const anywhere = { isInHistory: false, isOwn: false };
const ownRow = { isInHistory: true, isOwn: true };
const otherRow = { isInHistory: true, isOwn: false };

it.each([
  [{}, anywhere, undefined],
  [{ isMonthlySubscription: true, isSubByOtherChannel: true }, anywhere, 'subscribed'],
  [{ isActiveSubscribe: true }, anywhere, 'extend'],
  [{ isActiveSubscribe: true, isSubByOtherChannel: true }, anywhere, 'subscribeToo'],
  [{ isActiveSubscribe: true, isSubByOtherChannel: true }, otherRow, 'switchChannel'],
  [{ isActiveSubscribe: true, isSubByOtherChannel: true }, ownRow, 'extend'],
  [{ isSubByOtherChannel: true }, ownRow, 'subscribeToo'],
])('%j at %j: %s', (status, opened, alert) => {
  expect(getStatusAlert({ ...none, ...status }, opened)).toBe(alert);
});
