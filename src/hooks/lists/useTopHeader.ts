import { useCallback, useState } from 'react';

/** Whether a list's header is its title or, in the title's place, the search. */
export function useTopHeader() {
  const [isSearchHeader, setIsSearchHeader] = useState(false);
  const onClickSearch = useCallback(() => setIsSearchHeader(true), []);
  const onCancelSearch = useCallback(() => setIsSearchHeader(false), []);
  return { isSearchHeader, onClickSearch, onCancelSearch };
}
