import type { ReactNode } from 'react';
import { NavigationBarInput } from '@/components/headers/NavigationBarInput';
import { useTopHeader } from '@/hooks/lists/useTopHeader';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface SearchableHeaderProps {
  renderTitleBar: (onClickSearch: () => void) => ReactNode;
}

/** A title bar, or the search in its place. */
export function SearchableHeader({ renderTitleBar }: SearchableHeaderProps) {
  const { navigation } = useStackNavigation();
  const { isSearchHeader, onClickSearch, onCancelSearch } = useTopHeader();
  const search = (inputValue: string) => {
    onCancelSearch();
    navigation.navigate(DirectRoutes.SEARCH_RESULT, { inputValue });
  };
  return isSearchHeader ? (
    <NavigationBarInput isFocus onSubmitInput={search} onBackClick={onCancelSearch} onBlur={onCancelSearch} />
  ) : (
    renderTitleBar(onClickSearch)
  );
}
