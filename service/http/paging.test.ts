import { toBrowsePage, toCountedPage, toHistoryPage, toNumberedPage, toSearchPage } from './paging';

const items = ['a', 'b', 'c', 'd', 'e'];
const same = (item: string) => item;

it.each([
  [2, ['c', 'd'], true],
  [3, ['e'], false],
  [4, [], false],
])('cuts page %d of five entries in every shape', (page, cut, isNext) => {
  const paging = { page, limit: 2 };
  expect(toBrowsePage('list', items, paging, same)).toEqual({ list: cut, isNext, currentPage: page });
  expect(toCountedPage('list', items, paging, same)).toEqual({ list: cut, totalCnt: 5, currentPage: page, limit: 2 });
  expect(toNumberedPage(items, paging, same)).toEqual({ list: cut, totalCount: 5, currentPage: page, totalPage: 3 });
  expect(toSearchPage(items, paging, same)).toEqual({ data: cut, page: { isNext, pageNo: page, total: 5 } });
  expect(toHistoryPage(items, paging, same)).toEqual({ data: cut, total: 5 });
});
