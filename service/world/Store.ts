import { randomBytes } from 'node:crypto';
import type { Currency } from './prices';

export interface StorePurchase {
  /** The phone that bought. */
  account: string;
  productId: string;
  /** What the application gave along, to know the purchase by. */
  requestId: string;
  transactionId: string;
  transactionReceipt: string;
  transactionDate: number;
  price: number;
  currency: Currency;
  /** The application has closed the transaction; until then the store reports it at every start. */
  isFinished: boolean;
}

type Order = Pick<StorePurchase, 'account' | 'productId' | 'requestId' | 'price' | 'currency'>;

/** Stands for the phones' stores. It knows the receipts that it gave, and no money moves. */
export class Store {
  private readonly purchases: StorePurchase[] = [];
  /** The request for which each phone's buyer is being asked. */
  private readonly asked = new Map<string, string>();
  /** How many of the next receipts count as forged. */
  doubts = 0;

  constructor(private readonly now: () => number) {}

  /** Shows the store's dialog, of which a phone has one at a time. */
  ask(account: string, requestId: string) {
    this.asked.set(account, requestId);
  }

  /** Whether the phone's latest dialog asked the buyer about this request. One dialog sells once. */
  takeAnswer(account: string, requestId: string): boolean {
    return this.asked.get(account) === requestId && this.asked.delete(account);
  }

  buy(order: Order): StorePurchase {
    const purchase = {
      ...order,
      transactionId: `T${randomBytes(9).toString('hex')}`,
      transactionReceipt: randomBytes(48).toString('base64url'),
      transactionDate: this.now(),
      isFinished: false,
    };
    this.purchases.push(purchase);
    return purchase;
  }

  unfinished(account: string): StorePurchase[] {
    return this.purchases.filter((purchase) => purchase.account === account && !purchase.isFinished);
  }

  finish(account: string, transactionId: string) {
    const purchase = this.unfinished(account).find((each) => each.transactionId === transactionId);
    if (purchase) purchase.isFinished = true;
  }

  /** The purchase behind a receipt, if this store gave it. */
  verify(transactionReceipt: string, transactionId: string): StorePurchase | undefined {
    if (this.doubts > 0) {
      this.doubts -= 1;
      return undefined;
    }
    return this.purchases.find(
      (purchase) => purchase.transactionReceipt === transactionReceipt && purchase.transactionId === transactionId,
    );
  }
}
