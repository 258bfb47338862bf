import { create } from 'zustand';
import type { InAppServiceParams } from '@/api/records/billing';
import type { SheetHandle } from '@/components/sheets/Sheet';

interface SubscribeStore {
  /** The phone's store can be used. */
  isInAppConnected: boolean;
  /** Somebody waits for what they pressed. */
  isPurchaseLoading: boolean;
  /** The alert that a purchase has failed. */
  isInAppVisibleAlert: boolean;
  /** The purchase of which it tells. */
  failedPurchase?: InAppServiceParams;
  /** What the sheet that was opened last sells, to whom and for whom. */
  inAppServiceParams: InAppServiceParams;
  /** That sheet. */
  bottomSheetRef: SheetHandle | null;
  /** The member follows its streamer already. */
  isFollow: boolean;
  setIsInAppConnected: (isInAppConnected: boolean) => void;
  setIsPurchaseLoading: (isPurchaseLoading: boolean) => void;
  setIsInAppVisibleAlert: (isInAppVisibleAlert: boolean, failedPurchase?: InAppServiceParams) => void;
  setInAppServiceParams: (inAppServiceParams: InAppServiceParams) => void;
  setBottomSheetRef: (bottomSheetRef: SheetHandle | null) => void;
  setIsFollow: (isFollow: boolean) => void;
}

export const useSubscribeStore = create<SubscribeStore>((set) => ({
  isInAppConnected: false,
  isPurchaseLoading: false,
  isInAppVisibleAlert: false,
  inAppServiceParams: {
    itemNo: '',
    chnnlNo: '',
    nickNm: '',
    rchnnlNo: '',
    ruserNickNm: '',
    itemNm: '',
    subsLocation: '',
  },
  bottomSheetRef: null,
  isFollow: false,
  setIsInAppConnected: (isInAppConnected) => set({ isInAppConnected }),
  setIsPurchaseLoading: (isPurchaseLoading) => set({ isPurchaseLoading }),
  setIsInAppVisibleAlert: (isInAppVisibleAlert, failedPurchase) => set({ isInAppVisibleAlert, failedPurchase }),
  setInAppServiceParams: (inAppServiceParams) => set({ inAppServiceParams }),
  setBottomSheetRef: (bottomSheetRef) => set({ bottomSheetRef }),
  setIsFollow: (isFollow) => set({ isFollow }),
}));
