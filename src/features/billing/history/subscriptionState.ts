import type { SubscribeHistoryRecord } from '@/api/records/items';

export const isSubscribing = ({ endSubscribeDate }: SubscribeHistoryRecord) =>
  new Date(endSubscribeDate).getTime() > Date.now();

export function getLabelType(subscription: SubscribeHistoryRecord) {
  if (subscription.isRegularSubscription) return 'regularSubs';
  return isSubscribing(subscription) ? 'consumeSubs' : 'endSubs';
}
