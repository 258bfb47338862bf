import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { MemberChannelEntry } from '@/api/records/account';
import type { SubscribeHistoryRecord } from '@/api/records/items';
import { onSessionEnd } from '@/stores/session';

interface Selections {
  /** The one own channel whose gifts, or subscriptions, are listed; null lists those of all own channels. */
  selectedGiftChannelInfo: MemberChannelEntry | null;
  selectedSubsChannelInfo: MemberChannelEntry | null;
  /** The subscription that was opened last. */
  selectedSubsDetailInfo: SubscribeHistoryRecord | null;
  /** The place of the open tab among those shown: where no gems are sold there is only one. */
  historyTabIndex: number;
}

interface BillingHistoryStore extends Selections {
  setSelectedGiftChannelInfo: (selectedGiftChannelInfo: MemberChannelEntry | null) => void;
  setSelectedSubsChannelInfo: (selectedSubsChannelInfo: MemberChannelEntry | null) => void;
  setSelectedSubsDetailInfo: (selectedSubsDetailInfo: SubscribeHistoryRecord | null) => void;
  setHistoryTabIndex: (historyTabIndex: number) => void;
}

const start: Selections = {
  selectedGiftChannelInfo: null,
  selectedSubsChannelInfo: null,
  selectedSubsDetailInfo: null,
  historyTabIndex: 0,
};

/** What the member chose in the history of what they paid for. The next member begins anew. */
export const useBillingHistoryStore = create<BillingHistoryStore>((set) => ({
  ...start,
  setSelectedGiftChannelInfo: (selectedGiftChannelInfo) => set({ selectedGiftChannelInfo }),
  setSelectedSubsChannelInfo: (selectedSubsChannelInfo) => set({ selectedSubsChannelInfo }),
  setSelectedSubsDetailInfo: (selectedSubsDetailInfo) => set({ selectedSubsDetailInfo }),
  setHistoryTabIndex: (historyTabIndex) => set({ historyTabIndex }),
}));

onSessionEnd(() => useBillingHistoryStore.setState(start));

export const useBillingHistoryState = () =>
  useBillingHistoryStore(
    useShallow(({ selectedGiftChannelInfo, selectedSubsChannelInfo, selectedSubsDetailInfo, historyTabIndex }) => ({
      selectedGiftChannelInfo,
      selectedSubsChannelInfo,
      selectedSubsDetailInfo,
      historyTabIndex,
    })),
  );

/** The store's setters. They never change, so no view has to listen for them. */
export const useBillingHistoryAction = () => {
  const { setSelectedGiftChannelInfo, setSelectedSubsChannelInfo, setSelectedSubsDetailInfo, setHistoryTabIndex } =
    useBillingHistoryStore.getState();
  return { setSelectedGiftChannelInfo, setSelectedSubsChannelInfo, setSelectedSubsDetailInfo, setHistoryTabIndex };
};
