import { number, otherwise, read } from './fields';

export interface Paging {
  page: number;
  limit: number;
}

/** The page that the client asks for, and how many entries it has: at least page 1 and one entry. */
export function readPaging(query: unknown, defaultLimit = 10): Paging {
  const { page, limit } = read(query, { page: otherwise(number, 1), limit: otherwise(number, defaultLimit) });
  return { page: Math.max(1, Math.floor(page)), limit: Math.max(1, Math.floor(limit)) };
}

/** The entries of one page. */
export const cut = <Item>(items: Item[], { page, limit }: Paging) => items.slice((page - 1) * limit, page * limit);

const hasNext = (items: unknown[], { page, limit }: Paging) => page * limit < items.length;

/** Makes replies whose list has a name of its own, such as `vodCommentList`, beside the counts of its pages. */
const toNamedPage =
  <Counts>(toCounts: (items: unknown[], paging: Paging) => Counts) =>
  <Name extends string, Item, Record>(name: Name, items: Item[], paging: Paging, toRecord: (item: Item) => Record) =>
    ({ [name]: cut(items, paging).map(toRecord), ...toCounts(items, paging) }) as { [name in Name]: Record[] } & Counts;

/** Browse lists: another page is there while `isNext` holds. */
export const toBrowsePage = toNamedPage((items, paging) => ({
  isNext: hasNext(items, paging),
  currentPage: paging.page,
}));

/** Comments, posts and the member's own lists: the client counts the pages from `totalCnt` and `limit`. */
export const toCountedPage = toNamedPage((items, { page, limit }) => ({
  totalCnt: items.length,
  currentPage: page,
  limit,
}));

/** A channel's videos and collected chats: another page is there while `currentPage` is below `totalPage`. */
export const toNumberedPage = <Item, Record>(items: Item[], paging: Paging, toRecord: (item: Item) => Record) => ({
  list: cut(items, paging).map(toRecord),
  totalCount: items.length,
  currentPage: paging.page,
  totalPage: Math.ceil(items.length / paging.limit),
});

export const toSearchPage = <Item, Record>(items: Item[], paging: Paging, toRecord: (item: Item) => Record) => ({
  data: cut(items, paging).map(toRecord),
  page: { isNext: hasNext(items, paging), pageNo: paging.page, total: items.length },
});

/** Payments and gifts: the client asks on until a page comes empty. */
export const toHistoryPage = <Item, Record>(items: Item[], paging: Paging, toRecord: (item: Item) => Record) => ({
  data: cut(items, paging).map(toRecord),
  total: items.length,
});
