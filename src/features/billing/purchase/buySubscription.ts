import type { QueryClient } from '@tanstack/react-query';
import { purchases } from '@/platform/purchases';
import { PurchaseError } from '@/platform/purchases/types';
import type { PurchaseRecord } from './purchaseRecords';
import { dropRecord, idOf, keepRecord, readRecord } from './purchaseRecords';
import type { Verdict } from './verifyPurchase';
import { verifyPurchase } from './verifyPurchase';

type Order = Omit<PurchaseRecord, 'product' | 'isFound' | 'isGranted'>;

/**
 * Has the server check the purchases that are paid but still open in the store, so that nobody pays twice. One without
 * a record on this device pays for this order, and one of another member waits for them. Answers with the first verdict
 * that grants nothing, "granted" when a purchase was for this streamer, and nothing when there is still something to
 * buy. It doesn't matter which of the member's channels bought: the server gives what a deleted channel has paid to the
 * present one.
 */
async function settleLeftovers(record: PurchaseRecord, client: QueryClient): Promise<Verdict | undefined> {
  let isPaid = false;
  for (const purchase of await purchases.getUnfinished()) {
    const id = idOf(purchase);
    const known = await readRecord(id);
    if (known && known.userNumber !== record.userNumber && !known.isGranted) continue;
    if (!known) await keepRecord(id, { ...record, isFound: true });
    const verdict = await verifyPurchase(purchase, client);
    if (verdict !== 'granted') return verdict;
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
    // After any other failure the money may still arrive, and the purchase needs its record.
    if (error.reason === 'cancelled') await dropRecord(requestId);
    return error.reason === 'owned' ? 'refused' : 'waiting';
  }
}
