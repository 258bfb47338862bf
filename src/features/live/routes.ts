import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** The live view floats above the routes; this one shows its player alone. */
export const liveRoutes: ScreenTable = {
  [DirectRoutes.WEBVIEW_TEST]: { load: () => import('./screens/WebviewTest').then((file) => file.WebviewTest) },
};
