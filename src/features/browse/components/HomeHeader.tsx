import { AppHeader } from '@/components/headers/AppHeader';
import { NavigationBarInput } from '@/components/headers/NavigationBarInput';
import { useTopHeader } from '@/hooks/lists/useTopHeader';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';

/** The title bar, or the search in its place. */
export function HomeHeader() {
  const { navigation } = useStackNavigation();
  const { isSearchHeader, onClickSearch, onCancelSearch } = useTopHeader();

  const search = (inputValue: string) => {
    onCancelSearch();
    navigation.navigate(DirectRoutes.SEARCH_RESULT, { inputValue });
  };
  const goLive = () => {
    const { userInfo } = useUserStore.getState();
    navigation.navigate(userInfo ? DirectRoutes.BROADCAST : DirectRoutes.AUTH);
  };

  return isSearchHeader ? (
    <NavigationBarInput isFocus onSubmitInput={search} onBackClick={onCancelSearch} onBlur={onCancelSearch} />
  ) : (
    <AppHeader onClickSearch={onClickSearch} onClickBroadcast={goLive} />
  );
}
