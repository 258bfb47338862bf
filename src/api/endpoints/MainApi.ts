import { Api } from '../http/Api';
import type { CurationSection, FollowedChannelPage, TopThumbnailItem } from '../records/browse';
import { Category } from './Category';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';
import { StreamApi } from './StreamApi';

const home = endpoints({
  getCuration: ({ limit, page }: Paging) =>
    Api.get<{ curationList: CurationSection[] }>('/main/curation', { params: { limit, page } }),
  getTopThumbnail: () => Api.get<{ topThumbnailList: TopThumbnailItem[] }>('/main/top-thumbnail'),
  getFollowChannelList: ({ limit, page }: Paging) =>
    Api.get<FollowedChannelPage>('/main/follow', { params: { limit, page } }),
});

/** What the home screen shows. */
export const MainApi = {
  ...home,
  async getFollowChannelList(paging: Paging): Promise<FollowedChannelPage> {
    const askedAt = Date.now();
    const { getFollowChannelList = [], ...page } = await home.getFollowChannelList(paging);
    return { ...page, getFollowChannelList: getFollowChannelList.map((channel) => ({ ...channel, askedAt })) };
  },
  getCategory: Category.getAllCategory,
  getStreamList: StreamApi.getStreamList,
};
