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

/** What is logged can be read in the request log. */
export const logRoutes: Routes = (api) => {
  for (const path of paths) api.post(path, () => ({}));
};
