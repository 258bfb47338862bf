import type { InAppPayment, InAppServiceParams } from '@/api/records/billing';
import type { Purchase } from '@/platform/purchases/types';
import { storage } from '@/platform/storage';

/**
 * What the server must know of a purchase, as it was at the press. It stays on the device until the store has closed the
 * transaction, since the answer may come days later, after a restart or while somebody else is signed in.
 */
export interface PurchaseRecord {
  /** The member who pressed the button. */
  userNumber: number;
  service: InAppServiceParams;
  /** The buyer followed the streamer already. */
  isFollow: boolean;
  product: Pick<InAppPayment, 'title' | 'currency' | 'price'>;
  /** The purchase had no record, so a later order took it over. This record goes when the server refuses it. */
  isFound?: boolean;
  /** The server has granted the subscription, but the store has not closed the purchase yet. */
  isGranted?: boolean;
}

const keyOf = (id: string) => `purchase-${id}`;

/** Purchases made outside the application name no request. */
export const idOf = ({ requestId, transactionId }: Purchase) => requestId || transactionId;

export const keepRecord = (id: string, record: PurchaseRecord) => storage.set(keyOf(id), JSON.stringify(record));

export const dropRecord = (id: string) => storage.remove(keyOf(id));

export async function readRecord(id: string): Promise<PurchaseRecord | undefined> {
  const kept = await storage.get(keyOf(id));
  return kept ? (JSON.parse(kept) as PurchaseRecord) : undefined;
}
