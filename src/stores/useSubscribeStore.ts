import { create } from 'zustand';
import type { InAppServiceParams } from '@/api/records/billing';
import type { SheetHandle } from '@/components/sheets/Sheet';

interface SubscribeStore {
  /** The phone's store can be used. */
  isInAppConnected: boolean;
  /** A purchase is under way, and its button waits. */
  isPurchaseLoading: boolean;
  /** Whether the alert shows that a purchase has failed. */
  isInAppVisibleAlert: boolean;
  /** The purchase that the alert tells of. */
  failedPurchase?: InAppServiceParams;
  /** What the subscription sheet that was opened last sells, to which member and for which channel. */
  inAppServiceParams: InAppServiceParams;
  /** The subscription sheet that was opened last. */
  bottomSheetRef: SheetHandle | null;
  /** The member already follows the streamer whom that sheet is about. */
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
