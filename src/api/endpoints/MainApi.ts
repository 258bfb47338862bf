import { Api } from '../http/Api';
import type { CurationSection, FollowedChannelPage, TopThumbnailItem } from '../records/browse';
import { Category } from './Category';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';
import { StreamApi } from './StreamApi';

/** What the home screen shows. */
export const MainApi = {
  ...endpoints({
    getCuration: ({ limit, page }: Paging) =>
      Api.get<{ curationList: CurationSection[] }>('/main/curation', { params: { limit, page } }),
    getTopThumbnail: () => Api.get<{ topThumbnailList: TopThumbnailItem[] }>('/main/top-thumbnail'),
    getFollowChannelList: ({ limit, page }: Paging) =>
      Api.get<FollowedChannelPage>('/main/follow', { params: { limit, page } }),
  }),
  getCategory: Category.getAllCategory,
  getStreamList: StreamApi.getStreamList,
};
