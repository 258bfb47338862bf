import type { CategoryInfo } from '@/api/records/category';

/** The categories one of whose tags holds the text. */
export function findTagged(categories: CategoryInfo[], tag: string): CategoryInfo[] {
  const wanted = tag.toLowerCase();
  return categories.filter(({ categoryTagList = [] }) =>
    categoryTagList.some(({ name }) => name.toLowerCase().includes(wanted)),
  );
}

/** The same categories, each with this very tag before its others, which are in the order of their names. */
export const putTagFirst = (categories: CategoryInfo[], tag: string): CategoryInfo[] =>
  categories.map((category) => ({
    ...category,
    categoryTagList: [...category.categoryTagList].sort(
      (a, b) => Number(b.name === tag) - Number(a.name === tag) || (a.name < b.name ? -1 : Number(a.name > b.name)),
    ),
  }));
