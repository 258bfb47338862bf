import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** The live view itself has no route, since it floats above all screens. This one shows testers its player alone. */
export const liveRoutes: ScreenTable = {
  [DirectRoutes.WEBVIEW_TEST]: { load: () => import('./screens/WebviewTest').then((file) => file.WebviewTest) },
};
