import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** What the member has paid for: the history of gems and subscriptions, and one subscription in detail. */
export const billingRoutes: ScreenTable = {
  [DirectRoutes.WALLET_HISTORY]: {
    load: () => import('./screens/BillingHistory').then((file) => file.BillingHistory),
  },
  [DirectRoutes.SUBSCRIBE_DETAIL_HISTORY]: {
    load: () => import('./screens/SubscribeDetailHistory').then((file) => file.SubscribeDetailHistory),
  },
};
