import type { Routes } from './Service';

const paths = [
  '/log/page/view',
  '/log/serviceInfo',
  '/log/watchLive',
  '/log/searchKeyword',
  '/log/vod/vin',
  '/log/vod/vout',
  '/log/cstatus',
];

/** What the application logs is kept nowhere else than in the request log. */
export const logRoutes: Routes = (api) => {
  for (const path of paths) api.post(path, () => ({}));
};
