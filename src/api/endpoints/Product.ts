import { Api } from '../http/Api';
import type { BillingProductList } from '../records/billing';
import { endpoints } from './endpoints';

export const Product = endpoints({
  getBillingProductSubscription: () => Api.get<BillingProductList>('/billing/product/subscription'),
  getBillingProductGem: () => Api.get<BillingProductList>('/billing/product/gem'),
});
