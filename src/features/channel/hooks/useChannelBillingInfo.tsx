import { useRef } from 'react';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useGemInfo } from '@/features/billing/useGemInfo';
import type { PaidRoute } from '@/features/billing/useSubscribeInfo';
import { useSubscribeInfo } from '@/features/billing/useSubscribeInfo';
import { BottomSheetLiveSponsorRanking, useChatItemRanking } from '@/features/chat/sponsorRanking';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';
import { useChannelLogin } from './useChannelLogin';

interface Options {
  currentChannelId: string;
  /** The member reads the channel's chat, which tells of every gift. */
  isInChat: boolean;
}

/** What can be paid for on a channel's page, and who has given the channel the most. */
export function useChannelBillingInfo({ currentChannelId, isInChat }: Options) {
  const ranking = useRef<SheetHandle>(null);
  const { navigate } = useNavigationEvent();
  const checkLogin = useChannelLogin();
  const onPipModeNavigation = (navigateName: PaidRoute) => {
    if (navigateName === DirectRoutes.AUTH) checkLogin({ onLogin: () => undefined });
    else navigate({ action: 'navigate', navigateName });
  };
  const { isGemActive, handleGemGiftSheetShow, renderGiftGemGroup, renderChargeGemGroup } = useGemInfo({
    streamerChannelId: currentChannelId,
    onPipModeNavigation,
  });
  const { isSubscribed, handleSubscribeSheetShow, renderSubscribeGroup } = useSubscribeInfo({
    subChannelId: currentChannelId,
    subsLocation: 'Channel',
    onPipModeNavigation,
  });
  const { weeklyRank, monthlyRank } = useChatItemRanking({ channelId: currentChannelId, isInChat });
  const isWeeklyRank = weeklyRank.length > 0;

  return {
    isGemActive,
    handleGemGiftSheetShow,
    renderGiftGemGroup,
    renderChargeGemGroup,
    isSubscribed,
    handleSubscribeSheetShow,
    renderSubscribeGroup,
    isWeeklyRank,
    rankingData: isWeeklyRank ? weeklyRank : monthlyRank,
    handleBottomSheetLiveSponsorRanking: () => ranking.current?.present(),
    renderBottomSheetLiveSponsorRanking: () => (
      <BottomSheetLiveSponsorRanking ref={ranking} weeklyRankingList={weeklyRank} monthlyRankingList={monthlyRank} />
    ),
  };
}
