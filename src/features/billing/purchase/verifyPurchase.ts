import type { QueryClient } from '@tanstack/react-query';
import { Payment } from '@/api/endpoints/Payment';
import type { InAppPayment } from '@/api/records/billing';
import type { ApiFailure } from '@/api/records/errors';
import { signOutIfEnded } from '@/api/signOutIfEnded';
import { purchases } from '@/platform/purchases';
import type { Purchase } from '@/platform/purchases/types';
import { IsIos } from '@/platform/system';
import { useUserStore } from '@/stores/useUserStore';
import type { PurchaseRecord } from './purchaseRecords';
import { dropRecord, idOf, keepRecord, readRecord } from './purchaseRecords';
import { showSubscription } from './showSubscription';

/** "waiting": the purchase has no record here, or the buyer isn't signed in. It stays open in the store. */
export type Verdict = 'granted' | 'refused' | 'waiting';

/** The checks under way, by transaction: the store may report a purchase again while the server still checks it. */
const running = new Map<string, Promise<Verdict>>();

const toPayment = (purchase: Purchase, { title, currency, price }: PurchaseRecord['product']): InAppPayment => ({
  title,
  productId: purchase.productId,
  currency,
  price,
  transactionReceipt: purchase.transactionReceipt,
  transactionId: purchase.transactionId,
  transactionDate: new Date(purchase.transactionDate).toISOString(),
  ...(purchase.purchaseToken && { purchaseToken: purchase.purchaseToken }),
});

const isBuyerThere = ({ userNumber }: PurchaseRecord) => useUserStore.getState().userInfo?.userNumber === userNumber;

async function post(purchase: Purchase, record: PurchaseRecord): Promise<boolean> {
  const { service, product, isFound } = record;
  const ask = IsIos ? Payment.postAppleInAppPayment : Payment.postGoogleInAppPayment;
  const send = () => ask({ payment: toPayment(purchase, product), service });
  /** The server knows a receipt that it has granted, and gives a lost answer again. */
  const sendAgain = (error: ApiFailure) => {
    if (error.code || !isBuyerThere(record)) throw error;
    return send();
  };
  try {
    const { result, msg } = await send().catch(sendAgain);
    if (result === 0) return true;
    console.warn('purchase', result, msg);
    if (isFound) await dropRecord(idOf(purchase));
    return false;
  } catch (error) {
    console.warn('purchase', String(error));
    if (isBuyerThere(record)) await signOutIfEnded(error);
    return false;
  }
}

/** A failure here changes nothing for the buyer: the store reports the purchase again, and then it is closed. */
async function finish(purchase: Purchase) {
  try {
    await purchases.finish(purchase);
    await dropRecord(idOf(purchase));
  } catch (error) {
    console.warn('store', String(error));
  }
}

async function verify(purchase: Purchase, client: QueryClient): Promise<Verdict> {
  const record = await readRecord(idOf(purchase));
  if (!record) return 'waiting';
  if (!record.isGranted) {
    if (!isBuyerThere(record)) return 'waiting';
    // The server also refuses a buyer who has signed out since.
    if (!(await post(purchase, record))) return isBuyerThere(record) ? 'refused' : 'waiting';
    await keepRecord(idOf(purchase), { ...record, isGranted: true });
  }
  await finish(purchase);
  if (!record.isGranted && isBuyerThere(record)) showSubscription(client, record);
  return 'granted';
}

/** Has the server check what was paid, and closes the transaction once it is granted. Never rejects. */
export function verifyPurchase(purchase: Purchase, client: QueryClient): Promise<Verdict> {
  const { transactionId } = purchase;
  const verdict = running.get(transactionId) ?? verify(purchase, client).finally(() => running.delete(transactionId));
  running.set(transactionId, verdict);
  return verdict;
}
