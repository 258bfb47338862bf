import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { useCardMenu } from './useCardMenu';

/** The card menu for the lists of a screen. */
export function useBottomSheetThumbCard() {
  const { navigation } = useStackNavigation();
  return useCardMenu({
    onCheckLoginUser() {
      if (useUserStore.getState().userInfo) return true;
      navigation.navigate(DirectRoutes.AUTH);
      return false;
    },
    onSettingPress: () => navigation.navigate(DirectRoutes.ACCOUNT_SETTING),
  });
}
