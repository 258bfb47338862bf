import { DirectRoutes } from './routes';
import { useStackNavigation } from './useStackNavigation';

/** Opens the search results of a tag above the present screen, even if that one shows the results of a tag too. */
export function useOpenTag() {
  const { navigation } = useStackNavigation();
  return (tagType: 'default' | 'language', tagValue: string) => {
    // The second click of a double click comes while this screen is being left, and would open the results twice.
    if (navigation.isFocused()) navigation.push(DirectRoutes.SEARCH_RESULT_TAG, { tagType, tagValue });
  };
}
