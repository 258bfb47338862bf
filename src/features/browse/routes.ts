import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** The tabs Live, Video and Category, a category's own screen, long lists, the search. Home comes with the start. */
export const browseRoutes: ScreenTable = {
  [DirectRoutes.CATEGORY]: { load: () => import('./screens/CategoryScreen').then((file) => file.CategoryScreen) },
  [DirectRoutes.CATEGORY_DETAIL]: {
    load: () => import('./screens/CategoryDetailScreen').then((file) => file.CategoryDetailScreen),
  },
  [DirectRoutes.SEARCH_RESULT]: { load: () => import('./screens/SearchResult').then((file) => file.SearchResult) },
  [DirectRoutes.CATEGORY_LIST]: {
    load: () => import('./screens/HomeFollowingCategoryScreen').then((file) => file.HomeFollowingCategoryScreen),
  },
  [DirectRoutes.CURATION_LIST]: {
    load: () => import('./screens/CurationListScreen').then((file) => file.CurationListScreen),
  },
  [DirectRoutes.LIVE_LIST]: { load: () => import('./screens/LiveListScreen').then((file) => file.LiveListScreen) },
  [DirectRoutes.VOD]: { load: () => import('./screens/VideoScreen').then((file) => file.VideoScreen) },
  [DirectRoutes.SEARCH_RESULT_TAG]: {
    load: () => import('./screens/SearchResultTag').then((file) => file.SearchResultTag),
  },
  [DirectRoutes.CHANNEL_SHOW_ALL]: {
    load: () => import('./screens/ChannelShowAll').then((file) => file.ChannelShowAll),
  },
  [DirectRoutes.LIVE_SHOW_ALL]: { load: () => import('./screens/LiveShowAll').then((file) => file.LiveShowAll) },
  [DirectRoutes.VIDEO_SHOW_ALL]: { load: () => import('./screens/VideoShowAll').then((file) => file.VideoShowAll) },
  [DirectRoutes.CATEGORY_SHOW_ALL]: {
    load: () => import('./screens/CategoryShowAll').then((file) => file.CategoryShowAll),
  },
};
