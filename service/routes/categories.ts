import type { CategoryListPage, ThumbCardItem } from '@/api/records/browse';
import type { CategoryDetail } from '@/api/records/category';
import { number, oneOf, optional, otherwise, read, text } from '../http/fields';
import { readPaging, toBrowsePage } from '../http/paging';
import { membersOnly } from '../http/visitor';
import { toLiveCard, toVideoCard } from '../records/toCards';
import { toCategoryDetail, toCategoryInfo } from '../records/toCategory';
import { countStreams, countViewers, getCategory, isOpenTo } from '../world/categories';
import type { Category } from '../world/categories';
import { Refusal } from '../world/Refusal';
import { liveStreams } from '../world/streams';
import { listedVideos } from '../world/videos';
import type { Routes } from './Service';

interface Named {
  Params: { idx: string };
}

const FEATURED = 10;

export const categoryRoutes: Routes = (api, { world }) => {
  api.get('/category', ({ query, visitor }): CategoryListPage => {
    const { sort, keyword } = read(query, {
      sort: otherwise(oneOf('stream-desc', 'totalViewer-desc', 'none'), 'none'),
      keyword: optional(text),
    });
    const wanted = keyword?.trim().toLowerCase() ?? '';
    const categories = [...world.categories.values()].filter(({ name }) => name.toLowerCase().includes(wanted));
    const rank = (category: Category) =>
      sort === 'stream-desc' ? countStreams(world, category) : countViewers(world, category);
    if (sort !== 'none') categories.sort((a, b) => rank(b) - rank(a) || a.idx - b.idx);
    const toRecord = (category: Category) => toCategoryInfo(world, category, visitor);
    return toBrowsePage('categoryList', categories, readPaging(query), toRecord);
  });

  api.get('/category/info', ({ query, visitor }): { categoryInfo: CategoryDetail } => {
    const category = getCategory(world, read(query, { idx: number }).idx);
    if (!isOpenTo(category, visitor.regionCode)) throw new Refusal('CHA43005');
    return { categoryInfo: toCategoryDetail(world, category, visitor) };
  });

  api.get('/category/follow', (request): CategoryListPage => {
    const { channel } = membersOnly(request);
    const followed = world.categoryFollows.of(channel.channelId).map(({ to }) => getCategory(world, to));
    const toRecord = (category: Category) => toCategoryInfo(world, category, request.visitor);
    return toBrowsePage('categoryList', followed, readPaging(request.query), toRecord);
  });

  api.post<Named>('/category/follow/:idx', (request) => {
    const { channel } = membersOnly(request);
    world.categoryFollows.add(channel.channelId, getCategory(world, Number(request.params.idx)).idx, world.now());
    return {};
  });

  api.delete<Named>('/category/follow/:idx', (request) => {
    world.categoryFollows.remove(membersOnly(request).channel.channelId, Number(request.params.idx));
    return {};
  });

  /** The category's streams, then its most watched videos. */
  api.get<Named>('/category/top-recommend/:idx', ({ params, visitor }): { contentList: ThumbCardItem[] } => {
    const { idx } = getCategory(world, Number(params.idx));
    const streams = liveStreams(world).filter(({ channel }) => channel.announcement.categoryIdx === idx);
    const videos = listedVideos(world).filter((video) => video.categoryIdx === idx && !video.refusal);
    videos.sort((a, b) => b.views - a.views);
    const cards = [
      ...streams.map((live) => toLiveCard(world, live, visitor)),
      ...videos.map((video) => toVideoCard(world, video, visitor)),
    ];
    return { contentList: cards.slice(0, FEATURED) };
  });
};
