import { keepPrefix } from './keepPrefix';

const prefix = 'https://';

it.each([
  ['typing behind it', 'https://a', prefix, 'https://a'],
  ['an address pasted behind it', 'https://https://a.test', prefix, 'https://a.test'],
  ['all deleted', '', 'https://a.test', prefix],
  ['its last letter deleted', 'https:/', prefix, prefix],
  ['a letter within it deleted', 'http://a.test', 'https://a.test', 'https://a.test'],
  ['another address pasted over it', 'javascript:alert(1)', prefix, prefix],
  ['an older link without it', 'ftp://a.test/b', 'ftp://a.test/', prefix],
])('keeps the beginning of an address: %s', (_name, text, textBefore, kept) => {
  expect(keepPrefix(prefix, text, textBefore)).toBe(kept);
});

const platform = 'https://www.a.test/';

it.each([
  ['pasted over the beginning', 'https://b.test/ann', platform, 'https://b.test/ann'],
  ['pasted behind it', `${platform}http://b.test`, platform, 'http://b.test'],
  ['pasted over a name', 'https://a.test/ann', `${platform}ann`, 'https://a.test/ann'],
  ['shortened later', 'https://b.test/', 'https://b.test/a', 'https://b.test/'],
  ['but not one that a typing error makes', 'https://ww.a.test/ann', `${platform}ann`, `${platform}ann`],
  ['without a typing error', 'htps://b.test/ann', 'https://b.test/ann', 'https://b.test/ann'],
])('takes a whole address as it is: %s', (_name, text, textBefore, kept) => {
  expect(keepPrefix(platform, text, textBefore)).toBe(kept);
});

it.each([
  ['https://www.a.te', platform, platform],
  ['https://www.a.nn', `${platform}ann`, `${platform}nn`],
  ['https://www.a.tom', `${platform}tom`, `${platform}tom`],
])('keeps the beginning when several letters are deleted at once, which leaves %s', (text, textBefore, kept) => {
  expect(keepPrefix(platform, text, textBefore)).toBe(kept);
});
