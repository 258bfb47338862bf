import type { SubscribeStatus } from '@/api/records/items';

interface Opened {
  /** The purchase begins at a subscription of the history. */
  isInHistory: boolean;
  /** The channel that bought it is the one through which the member acts now. */
  isOwn: boolean;
}

/** What somebody is told or asked who subscribes in one way or another already. */
export function getStatusAlert(status: SubscribeStatus | undefined, { isInHistory, isOwn }: Opened) {
  if (!status) return undefined;
  const { isMonthlySubscription, isActiveSubscribe, isSubByOtherChannel } = status;
  if (isMonthlySubscription) return 'subscribed';
  if (isSubByOtherChannel && isInHistory && !isOwn) return 'switchChannel';
  if (isSubByOtherChannel && !(isInHistory && isActiveSubscribe)) return 'subscribeToo';
  return isActiveSubscribe ? 'extend' : undefined;
}
