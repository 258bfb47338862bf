import type { ReactNode } from 'react';
import { useEffect } from 'react';
import { NavigationBarInput } from '@/components/headers/NavigationBarInput';
import { useTopHeader } from '@/hooks/lists/useTopHeader';
import { useIsInFront } from '@/hooks/useIsInFront';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { backKey } from '@/platform/backKey';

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

  const takesBackKey = useIsInFront() && isSearchHeader;
  useEffect(() => {
    if (!takesBackKey) return undefined;
    return backKey.addHandler(() => {
      onCancelSearch();
      return true;
    });
  }, [takesBackKey, onCancelSearch]);

  return isSearchHeader ? (
    <NavigationBarInput isFocus onSubmitInput={search} onBackClick={onCancelSearch} onBlur={onCancelSearch} />
  ) : (
    renderTitleBar(onClickSearch)
  );
}
