export interface StoreProduct {
  title: string;
  currency: string;
  price: number;
}

/** Something that was paid. The store reports it until it is finished. */
export interface Purchase {
  productId: string;
  transactionId: string;
  /** Milliseconds since 1970. */
  transactionDate: number;
  transactionReceipt: string;
  /** Android's alone. */
  purchaseToken?: string;
  /** What the request gave along. */
  requestId?: string;
}

/** Why the store sold nothing. It has told the buyer itself. */
export class PurchaseError extends Error {
  constructor(
    readonly reason: 'cancelled' | 'owned' | 'failed',
    message: string = reason,
  ) {
    super(message);
  }
}

/** The phone's store, which sells what members pay for. */
export interface Purchases {
  /** Tells whether the store can be used. */
  open: () => Promise<boolean>;
  close: () => Promise<unknown>;
  /** A name for a request, which its purchase bears too. */
  createRequestId: () => string;
  getProduct: (productId: string) => Promise<StoreProduct | undefined>;
  /**
   * Sells a product. Resolves with the purchase, which the listeners hear of too, or with nothing where somebody else
   * has to agree first. Rejects with a `PurchaseError`.
   */
  request: (productId: string, requestId: string) => Promise<Purchase | undefined>;
  /** Hears of everything that is paid, also outside the application. Returns the removal of the listener. */
  onPurchase: (listener: (purchase: Purchase) => void) => () => void;
  /** All that is paid and not finished. */
  getUnfinished: () => Promise<Purchase[]>;
  /** Uses the purchase up, so that the same can be bought again. */
  finish: (purchase: Purchase) => Promise<void>;
}

/** What the local service tells the played phone. */
export interface PlayedProduct extends StoreProduct {
  displayPrice: string;
}
export type PlayedPurchase = Required<Omit<Purchase, 'purchaseToken'>>;
