import { randomUUID } from 'expo-crypto';
import type { Purchase as StorePurchase } from 'expo-iap';
import {
  endConnection,
  ErrorCode,
  fetchProducts,
  finishTransaction,
  getAvailablePurchases,
  getPendingTransactionsIOS,
  initConnection,
  purchaseUpdatedListener,
  requestPurchase,
} from 'expo-iap';
import { IsIos } from '../system';
import { readAmount } from './readAmount';
import type { Purchase, Purchases } from './types';
import { PurchaseError } from './types';

/** The store's own records, by transaction: it takes one of them to close the transaction. */
const records = new Map<string, StorePurchase>();

const reasons: Partial<Record<string, PurchaseError['reason']>> = {
  [ErrorCode.UserCancelled]: 'cancelled',
  [ErrorCode.AlreadyOwned]: 'owned',
  [ErrorCode.DuplicatePurchase]: 'owned',
};

/** Gives nothing for a purchase that still waits for the money or for a parent's consent. */
function toPurchase(record: StorePurchase): Purchase | undefined {
  if (record.purchaseState !== 'purchased') return undefined;
  const { productId, transactionDate, purchaseToken } = record;
  const common = { productId, transactionDate, transactionId: record.transactionId || record.id };
  records.set(common.transactionId, record);
  if ('dataAndroid' in record || 'obfuscatedAccountIdAndroid' in record) {
    return {
      ...common,
      transactionReceipt: record.dataAndroid ?? '',
      requestId: record.obfuscatedAccountIdAndroid ?? undefined,
      ...(purchaseToken && { purchaseToken }),
    };
  }
  const { appAccountToken } = record as { appAccountToken?: string | null };
  return { ...common, transactionReceipt: purchaseToken ?? '', requestId: appAccountToken?.toLowerCase() };
}

const toPurchases = (found: StorePurchase[]) => found.map(toPurchase).filter((purchase) => purchase !== undefined);

export const purchases: Purchases = {
  open: () => initConnection(),
  close: () => endConnection(),
  createRequestId: () => randomUUID().toLowerCase(),

  async getProduct(productId) {
    const [product] = (await fetchProducts({ skus: [productId], type: 'in-app' })) ?? [];
    if (!product || !('displayPrice' in product)) return undefined;
    const { title, currency, price, displayPrice } = product;
    return { title, currency, price: price ?? readAmount(displayPrice) };
  },

  async request(productId, requestId) {
    try {
      const result = await requestPurchase({
        type: 'in-app',
        request: {
          apple: { sku: productId, appAccountToken: requestId, andDangerouslyFinishTransactionAutomatically: false },
          google: { skus: [productId], obfuscatedAccountId: requestId },
        },
      });
      return toPurchases([result ?? []].flat())[0];
    } catch (error) {
      const { code = '', message } = error as { code?: string; message?: string };
      throw new PurchaseError(reasons[code] ?? 'failed', `${code} ${message}`);
    }
  },

  onPurchase(listener) {
    const subscription = purchaseUpdatedListener((record) => toPurchases([record]).forEach(listener));
    return () => subscription.remove();
  },

  getUnfinished: async () => toPurchases(await (IsIos ? getPendingTransactionsIOS() : getAvailablePurchases())),

  async finish({ transactionId }) {
    const purchase = records.get(transactionId);
    if (!purchase) throw new Error('The store has not reported this purchase');
    await finishTransaction({ purchase, isConsumable: true });
    records.delete(transactionId);
  },
};
