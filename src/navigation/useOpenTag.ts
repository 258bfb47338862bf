import { DirectRoutes } from './routes';
import { useStackNavigation } from './useStackNavigation';

/** Opens what a tag finds above the present screen, even where that shows a tag itself. */
export function useOpenTag() {
  const { navigation } = useStackNavigation();
  return (tagType: 'default' | 'language', tagValue: string) => {
    // A double click comes a second time from a screen that is being left.
    if (navigation.isFocused()) navigation.push(DirectRoutes.SEARCH_RESULT_TAG, { tagType, tagValue });
  };
}
