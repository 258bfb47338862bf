import { path } from '../http/address';
import { Api } from '../http/Api';
import type { CategoryListPage, ThumbCardItem } from '../records/browse';
import type { CategoryDetail } from '../records/category';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

export interface CategoryListParams extends Paging {
  sort?: 'stream-desc' | 'totalViewer-desc';
  keyword?: string;
}

export const Category = endpoints({
  getCategoryDetail: (idx: number) => Api.get<{ categoryInfo: CategoryDetail }>(path`/category/info?idx=${idx}`),
  getAllCategory: ({ limit = 10, page = 1, sort, keyword }: CategoryListParams) =>
    Api.get<CategoryListPage>('/category', { params: { limit, page, sort, keyword } }),
  getFollowCategory: ({ limit = 10, page = 1 }: Paging) =>
    Api.get<CategoryListPage>('/category/follow', { params: { limit, page } }),
  getCategoryTopRecommend: (idx: number) =>
    Api.get<{ contentList: ThumbCardItem[] }>(path`/category/top-recommend/${idx}`),
  postCategoryFollow: (idx: number) => Api.post(path`/category/follow/${idx}`),
  deleteCategoryFollow: (idx: number) => Api.delete(path`/category/follow/${idx}`),
});
