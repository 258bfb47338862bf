import { AppHeader } from '@/components/headers/AppHeader';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { SearchableHeader } from './SearchableHeader';

/** The brand, the search and the way to the studio. */
export function HomeHeader() {
  const { navigation } = useStackNavigation();
  const goLive = () => {
    const { userInfo } = useUserStore.getState();
    navigation.navigate(userInfo ? DirectRoutes.BROADCAST : DirectRoutes.AUTH);
  };
  return (
    <SearchableHeader
      renderTitleBar={(onClickSearch) => <AppHeader onClickSearch={onClickSearch} onClickBroadcast={goLive} />}
    />
  );
}
