import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { SearchableHeader } from './SearchableHeader';

/** The title of a bottom tab's screen, with the way to the search. */
export const TabHeader = ({ title }: { title: string }) => (
  <SearchableHeader
    renderTitleBar={(onClickSearch) => (
      <NavigationBarModal showBackIcon={false} title={title} showSearchIcon onSearchPress={onClickSearch} />
    )}
  />
);
