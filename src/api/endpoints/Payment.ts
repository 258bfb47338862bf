import { Api } from '../http/Api';
import { withAnswer } from '../http/withAnswer';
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
  postAppleInAppPayment: (body: StorePurchase) =>
    withAnswer(Api.post<PaymentResult>('/billing/payment/inApp/apple', body)),
  postGoogleInAppPayment: (body: StorePurchase) =>
    withAnswer(Api.post<PaymentResult>('/billing/payment/inApp/google', body)),
  /** The token opens the payment page. */
  PostPaymentGemToken: (body: GemOrder) => withAnswer(Api.post<{ token: string }>('/billing/payment/gem/token', body)),
  PostPaymentGemCheck: (body: { orderNo?: string }) => Api.post('/billing/payment/gem/check', body),
});
