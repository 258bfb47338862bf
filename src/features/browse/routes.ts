import type { ScreenTable } from '@/navigation/ScreenTable';

/** The tabs Live, Video and Category, a category's own screen, long lists, the search. Home comes with the start. */
export const browseRoutes: ScreenTable = {};
