import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** Screens for testers, to which nothing leads. */
export const debugRoutes: ScreenTable = {
  [DirectRoutes.TEST_SCREEN]: { load: () => import('./screens/TestScreen').then((file) => file.TestScreen) },
  [DirectRoutes.WEBVIEW_TEST2]: { load: () => import('./screens/WebviewTest2').then((file) => file.WebviewTest2) },
  [DirectRoutes.WEBVIEW_TEST3]: { load: () => import('./screens/WebviewTest3').then((file) => file.WebviewTest3) },
};
