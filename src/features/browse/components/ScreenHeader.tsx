import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { SearchableHeader } from './SearchableHeader';

/** The title of a screen above the tabs, with the ways back and to the search. */
export function ScreenHeader({ title }: { title?: string }) {
  const { goBack } = useStackNavigation();
  return (
    <SearchableHeader
      renderTitleBar={(onClickSearch) => (
        <NavigationBarModal title={title} showSearchIcon onBackClick={goBack} onSearchPress={onClickSearch} />
      )}
    />
  );
}
