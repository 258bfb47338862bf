import { useCardMenu } from '@/components/cards/menu/useCardMenu';
import { DirectRoutes } from '@/navigation/routes';
import { useVodOpenLoginModalControls } from './useVodOpenLoginModalControls';

/** The card menu for the list under a video. The video makes room for the screens that it leads to. */
export function useBottomSheetThumbCard() {
  const { onCheckLoginUser, leaveFor } = useVodOpenLoginModalControls();
  const { renderBottomSheetVideoReport, resetNotInterestedChannels: _, ...menu } = useCardMenu({
    onCheckLoginUser,
    onSettingPress: () => void leaveFor({ action: 'navigate', navigateName: DirectRoutes.ACCOUNT_SETTING }),
  });
  return { ...menu, renderBottomSheetRecommendVideoReport: renderBottomSheetVideoReport };
}
