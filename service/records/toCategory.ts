import type { CategoryDetail, CategoryInfo } from '@/api/records/category';
import { ownIdOf } from '../http/visitor';
import type { Visitor } from '../http/visitor';
import { countStreams, countViewers } from '../world/categories';
import type { Category } from '../world/categories';
import type { World } from '../world/World';

export const toCategoryInfo = (world: World, category: Category, visitor: Visitor): CategoryInfo => ({
  idx: category.idx,
  name: category.name,
  pathName: category.pathName,
  imageUrl: visitor.address(`/pictures/category/${category.pathName}.webp`),
  totalViewer: countViewers(world, category),
  categoryTagList: category.tags,
});

export const toCategoryDetail = (world: World, category: Category, visitor: Visitor): CategoryDetail => ({
  ...toCategoryInfo(world, category, visitor),
  isCategoryFollow: world.categoryFollows.has(ownIdOf(visitor), category.idx),
  totalFollowers: category.otherFollowers + world.categoryFollows.count(category.idx),
  totalStreaming: countStreams(world, category),
  isShowAppDownload: category.hasApplication,
  iosDownloadUrl: category.hasApplication ? `https://example.com/${category.pathName}/ios` : '',
  aosDownloadUrl: category.hasApplication ? `https://example.com/${category.pathName}/android` : '',
});
