import type { SearchResultPage, StreamHit, StreamListPage, VideoHit, VodListPage } from '@/api/records/browse';
import type { StreamDetail } from '@/api/records/stream';
import { createService } from './server';
import type { RunningService } from './server';
import { TestClient } from './testClient';
import { DEMO_PASSWORD } from './world/seed/members';

let service: RunningService;
let guest: TestClient;

beforeAll(async () => {
  service = await createService();
  guest = new TestClient(service);
});
afterAll(() => service.stop());

it.each([
  ['/category?limit=100&page=1', 200],
  ['/category/info?idx=12', 200],
  ['/category/top-recommend/3', 200],
  ['/main/curation?limit=10&page=1', 200],
  ['/main/top-thumbnail', 200],
  ['/stream?limit=10&page=1&sort=viewer&languageCodeList=', 200],
  ['/stream/info/ann', 200],
  ['/stream/info/ann/live', 200],
  ['/channel/info/ann', 200],
  ['/channel/info', 200],
  ['/channel/info/', 200],
  ['/channel/block?page=1&limit=20', 200],
  ['/channel/not-interested?page=1&limit=100', 200],
  ['/channel/report-reason/2', 200],
  ['/channel/post?channelId=ann&page=1&limit=10&sort=like', 200],
  ['/search/channel?searchWord=an&limit=5&page=1', 200],
  ['/search/stream?searchWord=Cosy&limit=7&page=1&sort=viewer&languageCodeList=&tagType=normal', 200],
  ['/search/video?searchWord=egg&limit=7&page=1&sort=latest&languageCodeList=EN&tagType=none', 200],
  ['/vod?limit=10&page=1&sort=latest&languageCodeList=&type=clip&dateRange=', 200],
  ['/vod/info/101', 200],
  ['/vod/list/ann?page=1&limit=10&sort=vodNo-desc', 200],
  ['/vod/chat/101?vodNo=101&channelId=ann&chatOffsetTime=0', 200],
  ['/vodComment/list/101?vodNo=101&limit=10&firstPageLimit=10&page=1&sort=createDate-desc', 200],
  ['/item/ranking/ann', 200],
  ['/item/ranking/', 200],
  ['/item/subscribe/emoticonList/ann?channelId=ann', 200],
  ['/common/language', 200],
  ['/member/me', 401],
  ['/member/channel', 401],
  ['/main/follow?page=1', 401],
  ['/billing/product/subscription', 401],
])('answers a guest who asks %s', async (path, status) => {
  const { status: answered, body } = await guest.get(path);
  expect({ path, answered, code: body.code }).toEqual({
    path,
    answered: status,
    code: status === 401 ? 'API1001' : undefined,
  });
});

it('finds a title by its words in any order, and beside the name of the channel', async () => {
  const search = async (words: string) => {
    const path = `/search/video?searchWord=${encodeURIComponent(words)}&limit=7&page=1&sort=latest`;
    const { body } = await guest.get<SearchResultPage<VideoHit>>(path);
    return body.data.map(({ video }) => video.title);
  };
  const dumplings = ['Dumplings for forty: we folded every single one'];
  expect(await Promise.all(['forty  dumplings', 'folded ann', 'forty goats'].map(search))).toEqual([
    dumplings,
    dumplings,
    [],
  ]);
});

it.each([
  ['Adult', 'normal', ['Stories you should not hear alone']],
  ['성인', 'normal', ['Stories you should not hear alone']],
  ['adult', 'none', ['Stories you should not hear alone']],
  ['hear alone', 'normal', []],
])('finds what bears the tag "%s", searched for as %s', async (tag, tagType, titles) => {
  const path = `/search/stream?searchWord=${encodeURIComponent(tag)}&limit=7&page=1&tagType=${tagType}`;
  const { body } = await guest.get<SearchResultPage<StreamHit>>(path);
  expect(body.data.map(({ stream }) => stream.title)).toEqual(titles);
});

it('refuses in one form, in the language of the request', async () => {
  const thai = new TestClient(service, 'device-1', { lang: 'th-TH' });
  const missing = { code: 'API1002', statusCode: 404 };
  expect(await thai.get('/nowhere')).toEqual({ status: 404, body: { ...missing, message: 'ไม่พบสิ่งที่ต้องการ' } });
  expect((await guest.post('/common/app/fcm', { deviceId: 1 })).body).toMatchObject({
    code: 'API1000',
    data: { field: 'fcmToken' },
  });
});

it.each([
  ['/category/info?idx=25', 'CHA43005'],
  ['/channel/info/nobody', 'CHA30006'],
  ['/channel/info/wes', 'CHA30015'],
  ['/channel/info/zed', 'CHA30071'],
  ['/vod/info/302', 'VOD1000'],
  ['/vod/info/310', 'VOD1005'],
  ['/media/vod/otto/311/master.m3u8', 'VOD1011'],
])('has something to refuse at %s', async (path, code) => {
  expect((await guest.get(path)).body.code).toBe(code);
});

it('has refusals that no browser keeps, since a channel may come back', async () => {
  const { statusCode, headers } = await service.app.inject('/api/channel/info/wes');
  expect([statusCode, headers['cache-control']]).toEqual([410, 'no-store']);
});

it.each([
  ['without its end', 'multipart/form-data; boundary=x', '--x\r\nContent-Disposition: form-data; name="file"\r\n\r\nabc'],
  ['without a boundary', 'multipart/form-data', 'abc'],
])('refuses a form %s as the fault of its sender', async (_, type, payload) => {
  const headers = { 'content-type': type };
  const answer = await service.app.inject({ method: 'PATCH', url: '/api/channel/info', headers, payload });
  expect(answer.json()).toMatchObject({ code: 'API1000', statusCode: 400 });
});

it('lets no name that a stranger may own reach the controls', async () => {
  const ask = async (host: string) => (await service.app.inject({ url: '/control', headers: { host } })).statusCode;
  const hosts = ['localhost:4000', '127.0.0.1:4000', '[::1]:4000', 'localhost.example:4000', '127.0.0.1.example'];
  expect(await Promise.all(hosts.map(ask))).toEqual([200, 200, 200, 403, 403]);
});

it('logs requests without what opens an account', async () => {
  const phone = new TestClient(service, 'device-9', { lang: 'en-US' });
  const { accessToken, refreshToken } = await phone.signIn('ann');
  await phone.post('/common/app/fcm', { fcmToken: 'push-address', deviceId: 'device-9' });
  await phone.ask('PUT', '/member/password', { currentPassword: DEMO_PASSWORD, changePassword: 'Typed&secret7' });
  const log = JSON.stringify(service.control.requests());
  for (const secret of [accessToken, refreshToken, DEMO_PASSWORD, 'push-address', 'Typed&secret7']) {
    expect(log).not.toContain(secret);
  }
  expect(service.control.requests({ path: '/common/app/fcm' }).at(-1)).toMatchObject({
    method: 'POST',
    status: 200,
    headers: { lang: 'en-US', 'client-id': 'device-9' },
    tokenGeneration: 1,
  });
  await phone.post('/log/cstatus', { logData: 'x'.repeat(100_000) });
  expect(JSON.stringify(service.control.requests().at(-1)).length).toBeLessThan(1000);
});

it('calls a stream without a title after its streamer, but shows the studio that it has none', async () => {
  const tom = new TestClient(service);
  await tom.signIn('tom');
  const told = async () => {
    const card = (await guest.get<StreamListPage>('/stream?channelId=tom')).body.streamList[0];
    const details = [guest, tom].map((client) => client.get<StreamDetail>('/stream/info/tom'));
    return [card?.title, ...(await Promise.all(details)).map(({ body }) => body.data.title)];
  };
  expect(await told()).toEqual([undefined, '', '']);
  service.control.setShortestReplay({ seconds: 0 });
  service.control.startStream({ channelId: 'tom' });
  expect(await told()).toEqual(['Tom is live!', 'Tom is live!', '']);
  service.control.endStream({ channelId: 'tom' });
  const { vodList } = (await guest.get<VodListPage>('/vod?channelId=tom&sort=latest')).body;
  expect(vodList[0]!.title).toBe('Tom is live!');
});

it('refuses and dawdles on demand', async () => {
  service.control.refuse({ path: '/stream', code: 'API1005', times: 2 });
  service.control.refuse({ path: '/category/*', method: 'GET', code: 'NEW1', statusCode: 418, message: 'No.' });
  const codes = [await guest.get('/stream'), await guest.get('/stream'), await guest.get('/stream')].map(
    ({ body }) => body.code,
  );
  expect(codes).toEqual(['API1005', 'API1005', undefined]);
  expect(await guest.get('/category/info?idx=1')).toEqual({
    status: 418,
    body: { code: 'NEW1', statusCode: 418, message: 'No.' },
  });

  service.control.slow({ path: '/stream', milliseconds: 60 });
  const start = performance.now();
  await guest.get('/stream');
  expect(performance.now() - start).toBeGreaterThan(55);
  service.control.clearFaults();
});
