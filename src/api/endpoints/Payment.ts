import { Api } from '../http/Api';
import type { InAppPayment, InAppServiceParams, PaymentResult } from '../records/billing';
import { endpoints } from './endpoints';

export interface StorePurchase {
  payment: InAppPayment;
  service: InAppServiceParams;
}

export interface GemOrder {
  gem: {
    itemNo: number;
    /** In the member's language. */
    itemNm: string;
    itemCnt: number;
    nickNm: string;
    payType: 1;
  };
  itemType: 'gem';
}

export const Payment = endpoints({
  postAppleInAppPayment: (body: StorePurchase) => Api.post<PaymentResult>('/billing/payment/inApp/apple', body),
  postGoogleInAppPayment: (body: StorePurchase) => Api.post<PaymentResult>('/billing/payment/inApp/google', body),
  /** The token opens the payment page. */
  PostPaymentGemToken: (body: GemOrder) => Api.post<{ token: string }>('/billing/payment/gem/token', body),
  PostPaymentGemCheck: (body: { orderNo?: string }) => Api.post('/billing/payment/gem/check', body),
});
