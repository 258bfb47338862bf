import { settings } from '@/platform/settings';
import { isOwnServer, path, toQuery } from './address';

it.each([
  [{ limit: 10, page: 1, sort: undefined, languageCodeList: 'EN,TH' }, 'limit=10&page=1&languageCodeList=EN%2CTH'],
  [{ list: ['ko', 'en'], empty: [], none: {} }, 'list%5B0%5D=ko&list%5B1%5D=en'],
  [{ a: [{ b: { c: true } }], d: null, e: '' }, 'a%5B0%5D%5Bb%5D%5Bc%5D=true&d=&e='],
  [{ word: "salt & egg's (ไทย)*!~" }, 'word=salt%20%26%20egg%27s%20%28%E0%B9%84%E0%B8%97%E0%B8%A2%29%2A%21~'],
  [{ since: new Date(0) }, 'since=1970-01-01T00%3A00%3A00.000Z'],
])('writes %j as a query', (params, query) => {
  expect(toQuery(params)).toBe(query);
});

it('lets no value break out of a path', () => {
  expect(path`/channel/${'a/../b?c=d#'}/report/${7}`).toBe('/channel/a%2F..%2Fb%3Fc%3Dd%23/report/7');
});

it.each([
  [`${settings.API_BASE_URL}/media/live/ann/master.m3u8`, true],
  ['', true],
  ['https://videos.example/ann.m3u8', false],
  [`${new URL(settings.API_BASE_URL).origin}.example/api`, false],
  [`${new URL(settings.API_BASE_URL).origin}@example.com/api`, false],
])('knows whether the own server answers at "%s"', (address, isOwn) => {
  expect(isOwnServer(address)).toBe(isOwn);
});
