/** The phone's store, which sells what members pay for. */
export interface Purchases {
  /** Tells whether the store can be used. */
  open: () => Promise<boolean>;
  close: () => Promise<unknown>;
}
