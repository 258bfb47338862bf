import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** The tabs Live, Video and Category, a category's own screen, long lists, the search. Home comes with the start. */
export const browseRoutes: ScreenTable = {
  [DirectRoutes.CATEGORY]: { load: () => import('./screens/CategoryScreen').then((file) => file.CategoryScreen) },
  [DirectRoutes.SEARCH_RESULT]: { load: () => import('./screens/SearchResult').then((file) => file.SearchResult) },
  [DirectRoutes.CATEGORY_LIST]: {
    load: () => import('./screens/HomeFollowingCategoryScreen').then((file) => file.HomeFollowingCategoryScreen),
  },
  [DirectRoutes.CURATION_LIST]: {
    load: () => import('./screens/CurationListScreen').then((file) => file.CurationListScreen),
  },
};
