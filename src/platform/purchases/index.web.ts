import { showAlert } from '../alert';
import { createId, keepId } from '../browser/keepId';
import { IsAndroid } from '../system';
import type { PlayedProduct, PlayedPurchase, Purchase, Purchases } from './types';
import { PurchaseError } from './types';

const listeners = new Set<(purchase: Purchase) => void>();

/** The local service plays the store. It knows the phone by this, whoever is signed in to the application. */
const phone = () => `/store/${keepId('phone.storeAccount')}`;
const account = () => `${phone()}/purchases`;

async function ask<Answer>(path: string, method = 'GET', body?: object): Promise<Answer> {
  const headers = body && { 'content-type': 'application/json' };
  const response = await fetch(path, { method, headers, body: body && JSON.stringify(body) });
  if (!response.ok) throw new Error(`The store answers ${response.status}`);
  return response.json() as Promise<Answer>;
}

/** Google names a purchase by a token too. */
const toPurchase = (purchase: PlayedPurchase): Purchase =>
  IsAndroid ? { ...purchase, purchaseToken: purchase.transactionReceipt } : purchase;

const getUnfinished = async () => (await ask<PlayedPurchase[]>(account())).map(toPurchase);

type Choice = 'Buy' | 'Cancel' | 'Fail';

/** The store's own dialog. */
const choose = ({ title, displayPrice }: PlayedProduct) =>
  new Promise<Choice>((resolve) => {
    const toButton = (text: Choice) => ({
      text,
      style: text === 'Cancel' ? ('cancel' as const) : undefined,
      onPress: () => resolve(text),
    });
    showAlert({
      title: IsAndroid ? 'Google Play' : 'App Store',
      message: `${title}\n${displayPrice}\n\nThe local service plays this store. No money moves.`,
      buttons: [toButton('Fail'), toButton('Cancel'), toButton('Buy')],
    });
  });

const getProduct = (productId: string) => ask<PlayedProduct>(`/store/products/${encodeURIComponent(productId)}`);

/** The store of the played phone. */
export const purchases: Purchases = {
  open: () => Promise.resolve(true),
  close: () => Promise.resolve(),
  createRequestId: createId,
  getProduct,

  async request(productId, requestId) {
    // Google sells nothing anew that has not been used up.
    const isOwned = IsAndroid && (await getUnfinished()).some((purchase) => purchase.productId === productId);
    if (isOwned) throw new PurchaseError('owned');
    const product = await getProduct(productId);
    // Another tab of the same phone may ask as well: only the latest dialog sells.
    await ask(`${phone()}/dialog`, 'PUT', { requestId });
    const choice = await choose(product);
    if (choice !== 'Buy') throw new PurchaseError(choice === 'Cancel' ? 'cancelled' : 'failed');
    const purchase = toPurchase(await ask<PlayedPurchase>(account(), 'POST', { productId, requestId }));
    listeners.forEach((listener) => listener(purchase));
    return purchase;
  },

  onPurchase(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  getUnfinished,
  finish: async ({ transactionId }) => void (await ask(`${account()}/${transactionId}`, 'DELETE')),
};
