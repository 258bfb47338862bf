import type { Ref, RefObject } from 'react';
import { useImperativeHandle, useRef } from 'react';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useGemInfo } from '@/features/billing/useGemInfo';
import { PIPModule } from '@/native/PIPModule';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useChatItemRanking } from '../hooks/useChatItemRanking';
import { useLiveOpenLoginModalControls } from '../hooks/useLiveOpenLoginModalControls';
import { BottomSheetLiveSponsorRanking } from '../sheets/BottomSheetLiveSponsorRanking';

export interface LiveGemsHandle {
  openGift: () => void;
  openRanking: () => void;
}

interface Props {
  ref: Ref<LiveGemsHandle>;
  /** Is told while the application is covered by the pay station. */
  isGemInAppBrowserRef: RefObject<boolean>;
  getLiveViewId: () => number | null;
}

/** The gems that the streamer gets, and who gives them. */
export function LiveGems({ ref, isGemInAppBrowserRef, getLiveViewId }: Props) {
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
  useImperativeHandle(ref, () => ({
    openGift: handleGemGiftSheetShow,
    openRanking: () => ranking.current?.present(),
  }));
  return (
    <>
      {renderGiftGemGroup()}
      {renderChargeGemGroup()}
      <BottomSheetLiveSponsorRanking ref={ranking} weeklyRankingList={weeklyRank} monthlyRankingList={monthlyRank} />
    </>
  );
}
