import type { RefObject } from 'react';
import { useRef } from 'react';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useGemInfo } from '@/features/billing/useGemInfo';
import { BottomSheetLiveSponsorRanking, useChatItemRanking } from '@/features/chat/sponsorRanking';
import { PIPModule } from '@/native/PIPModule';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveOpenLoginModalControls } from './useLiveOpenLoginModalControls';

export interface LiveBillingOptions {
  /** Set to true while a payment page covers the application. */
  isGemInAppBrowserRef: RefObject<boolean>;
  getLiveViewId: () => number | null;
}

/** Giving gems to the streamer, buying them, and the ranking of those who gave the most. */
export function useLiveBillingInfo({ isGemInAppBrowserRef, getLiveViewId }: LiveBillingOptions) {
  const { goTo } = useLiveOpenLoginModalControls();
  const channelId = useLiveInfoStore((state) => state.channelId);
  const { weeklyRank, monthlyRank } = useChatItemRanking({ channelId, isInChat: true });
  const ranking = useRef<SheetHandle>(null);
  const { handleGemGiftSheetShow, renderGiftGemGroup, renderChargeGemGroup } = useGemInfo({
    streamerChannelId: channelId,
    isGemInAppBrowserRef,
    onSetupPip: () => PIPModule?.setupPip(getLiveViewId()),
    onReleasePip: () => PIPModule?.releasePip(),
    onPipModeNavigation: goTo,
  });
  return {
    handleGemGiftSheetShow,
    renderGiftGemGroup,
    renderChargeGemGroup,
    handleBottomSheetLiveSponsorRanking: () => ranking.current?.present(),
    renderBottomSheetLiveSponsorRanking: () => (
      <BottomSheetLiveSponsorRanking ref={ranking} weeklyRankingList={weeklyRank} monthlyRankingList={monthlyRank} />
    ),
  };
}
