export interface BillingProduct {
  itemNo: number;
  itemNmKo: string;
  itemNmEn: string;
  itemNmTh: string;
  /** Simplified Chinese. */
  itemNmChg: string;
  /** Traditional Chinese. */
  itemNmChb: string;
  itemPrice: number;
  /** Gem packs only, like the two below. */
  gemCnt?: number;
  itemImgMo?: string;
  /** 1 marks the best offer. */
  hirightCd?: number;
  /** The store's product id; the subscription only. */
  sku?: string;
}

export interface BillingProductList {
  item?: BillingProduct[];
  /** The currency's sign. */
  currency: string;
}

/** A purchase as the phone's store reports it. */
export interface InAppPayment {
  title: string;
  productId: string;
  currency: string;
  price: number;
  transactionReceipt: string;
  transactionId: string;
  transactionDate: string;
  purchaseToken?: string;
}

/** Who bought a subscription to which channel. */
export interface InAppServiceParams {
  /** Empty until something is to be bought. */
  itemNo: number | '';
  itemNm: string;
  /** The buyer's channel. */
  chnnlNo: string;
  nickNm: string;
  /** The channel subscribed to. */
  rchnnlNo: string;
  ruserNickNm: string;
  subsLocation: string;
}

export interface PaymentResult {
  /** 0: accepted. */
  result: number;
  msg: string;
}

export interface BillingPage<Entry> {
  data: Entry[];
  total: number;
}

export interface GemChargingRecord {
  idx: number;
  orderNo: string;
  payDate: string;
  gemCnt: number;
  payPrice: number;
  payCur: string;
  /** 1: cancelled. */
  payStatus: number;
  payMth: string;
  itemNm: string;
  cancelDate: string;
  itemPrice: number;
  itemCur: string;
}

export interface GemGiftRecord {
  giftDate: string;
  giftStatus: number;
  /** The receiving channel. */
  rchnnlNo: string;
  rgemCnt: number;
  /** The member's own channel that gave the gems. */
  schnnlNo: string;
  rProfileImage: string;
}
