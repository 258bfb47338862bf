import type { QueryClient } from '@tanstack/react-query';
import { purchases } from '@/platform/purchases';
import { PurchaseError } from '@/platform/purchases/types';
import type { PurchaseRecord } from './purchaseRecords';
import { dropRecord, idOf, keepRecord, readRecord } from './purchaseRecords';
import type { Verdict } from './verifyPurchase';
import { verifyPurchase } from './verifyPurchase';

type Order = Omit<PurchaseRecord, 'product' | 'isFound' | 'isGranted'>;

/**
 * Settles what was paid before, so that nobody pays twice. What nobody remembers pays for this order, and what another
 * member has paid waits for them. Answers with the first that fails, with "granted" when one was for the same streamer,
 * and with nothing when there is still something to buy. The channel that bought doesn't count: the server gives what a
 * deleted one has paid to the present one.
 */
async function settleLeftovers(record: PurchaseRecord, client: QueryClient): Promise<Verdict | undefined> {
  let isPaid = false;
  for (const purchase of await purchases.getUnfinished()) {
    const id = idOf(purchase);
    const known = await readRecord(id);
    if (known && known.userNumber !== record.userNumber && !known.isGranted) continue;
    if (!known) await keepRecord(id, { ...record, isFound: true });
    if ((await verifyPurchase(purchase, client)) !== 'granted') return 'refused';
    isPaid ||= !known?.isGranted && (known ?? record).service.rchnnlNo === record.service.rchnnlNo;
  }
  return isPaid ? 'granted' : undefined;
}

/** Buys a subscription and has it verified. Rejects when the store can't be asked. */
export async function buySubscription(sku: string, order: Order, client: QueryClient): Promise<Verdict> {
  const product = await purchases.getProduct(sku);
  if (!product) throw new Error('The store does not sell this');
  const { title, currency, price } = product;
  const record = { ...order, product: { title, currency, price } };

  const settled = await settleLeftovers(record, client);
  if (settled) return settled;

  const requestId = purchases.createRequestId();
  await keepRecord(requestId, record);
  try {
    const purchase = await purchases.request(sku, requestId);
    return purchase ? await verifyPurchase(purchase, client) : 'waiting';
  } catch (error) {
    if (!(error instanceof PurchaseError)) throw error;
    console.warn('store', error.message);
    // After another failure the money may still arrive.
    if (error.reason === 'cancelled') await dropRecord(requestId);
    return error.reason === 'owned' ? 'refused' : 'waiting';
  }
}
