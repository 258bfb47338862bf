import type { ScreenTable } from '@/navigation/ScreenTable';

/** What the member has paid for: the history of gems and subscriptions, and one subscription in detail. */
export const billingRoutes: ScreenTable = {};
