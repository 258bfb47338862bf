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
