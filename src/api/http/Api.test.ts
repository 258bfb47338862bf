/** @jest-environment ./scripts/jest.service.mjs */
import { inspect } from 'node:util';
import { DeviceInfo } from '@/platform/device';
import { settings } from '@/platform/settings';
import { Auth } from '../endpoints/Auth';
import { Category } from '../endpoints/Category';
import { Channel } from '../endpoints/Channel';
import type { ApiFailure } from '../records/errors';
import { service, signIn } from '../testService';
import { Api, instance } from './Api';
import { getUserAgent, setInstanceHeader, setUnAuthInstanceHeader } from './headers';
import { UnAuthApi, unAuthInstance } from './UnAuthApi';

const { control } = service;
const lastRequest = () => control.requests().at(-1);

it('tells the server, and nobody else, who asks', async () => {
  await signIn('ann');
  const own = settings.API_BASE_URL;
  await Api.get(`${own}/common/language`, { headers: { lang: 'th-TH' } });
  const clientId = await DeviceInfo.deviceId;
  expect(lastRequest()).toMatchObject({ headers: { 'client-id': clientId, lang: 'th-TH' }, tokenGeneration: 1 });

  /** The same service under a name that is not the configured one. */
  await Api.get(`${own.replace('localhost', '127.0.0.1')}/common/language`);
  expect(lastRequest()).toMatchObject({ path: '/common/language', status: 200, tokenGeneration: undefined });
  expect(lastRequest()?.headers).toMatchObject({ 'client-id': undefined, lang: undefined });
});

it('sends the headers that were set last, and a device name in any script', async () => {
  const name = jest.spyOn(DeviceInfo, 'deviceName', 'get').mockReturnValue(Promise.resolve("Ann's 📱\n"));
  const values = { lang: 'th-TH', regionCode: 'TH', userAgent: await getUserAgent({ region: 'TH' }) };
  setInstanceHeader(values);
  setUnAuthInstanceHeader(values);
  for (const client of [Api, UnAuthApi]) {
    await client.post('/common/app/version-check');
    const { lang, regionCode, userAgent } = values;
    expect(lastRequest()?.headers).toMatchObject({ lang, 'region-code': regionCode, 'user-agent': userAgent });
  }
  expect(values.userAgent).toMatch(/^live\.kivo\.app\/\S+ \(android 14; Pixel 9; en-US; TH;\) KivoApp\/\S+ deviceId=/);
  expect(values.userAgent).toMatch(/ deviceName=Ann's %F0%9F%93%B1%0A$/);
  expect(await getUserAgent()).toContain('; th-TH; TH;)');

  setInstanceHeader({ lang: 'en-US' });
  expect({ ...instance.headers }).toMatchObject({ lang: 'en-US', 'region-code': undefined });
  expect(unAuthInstance.headers.lang).toBe('th-TH');
  name.mockRestore();
});

it('rejects with the fields of the refusal, and logs nothing that was sent', async () => {
  const typed = { email: 'ann@kivo.test', password: 'Typed&1' };
  const refusal = await UnAuthApi.post('/member/auth/sign-in?seen=1', typed).catch((error: unknown) => error);
  expect(refusal).toMatchObject({ code: 'MEM10001', statusCode: 400, message: expect.any(String) });
  expect(String(refusal)).toMatch(/^POST \/member\/auth\/sign-in: 400 MEM10001 \S/);
  expect(inspect(refusal)).not.toContain(typed.password);
});

it('takes a page that something in between has answered with for no refusal of the server', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('<html>Bad gateway</html>', { status: 502 }));
  await expect(UnAuthApi.get('/category')).rejects.toThrow('GET /category: 502');
});

const follow = () => Channel.postChannelFollow('bob');
const checkName = () => Auth.CheckNickname({ nickname: 'Bob' });

it.each([
  ['a write', 'fulfilled', 'OK', follow],
  ['a write', 'rejected', ' <html>Sign in to this network</html>', follow],
  ['a list', 'rejected', 'OK', () => Category.getAllCategory({})],
  ['a write whose answer is read', 'rejected', 'OK', checkName],
  ['a write whose answer is read', 'rejected', '', checkName],
])('%s is %s by the answer "%s"', async (_, status, text, send) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(text));
  expect(await Promise.allSettled<unknown>([send()])).toMatchObject([{ status }]);
});

it('gives what is null as missing, and leaves each entry of a list in its place', async () => {
  const reply = { name: null, channel: { tags: null, links: [null, 'a'] } };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(reply));
  expect((await UnAuthApi.get('/category')).data).toStrictEqual({ channel: { links: [null, 'a'] } });
});

it('waits longer for the answer to a picture than for that to a text', async () => {
  const limit = jest.spyOn(AbortSignal, 'timeout');
  for (const [name, value] of [['channelMessage', 'Soup'], ['file', new Blob()]] as const) {
    const form = new FormData();
    form.append(name, value);
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({}));
    await UnAuthApi.patch('/channel/info', form);
  }
  const [[text], [picture]] = limit.mock.calls as [[number], [number]];
  expect(picture).toBeGreaterThan(text);
});

it('takes a silent server for a lost answer', async () => {
  const limit = AbortSignal.abort(new DOMException('Too late', 'TimeoutError'));
  jest.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(limit);
  const failure: ApiFailure = await UnAuthApi.get('/category').then(
    () => ({ code: 'answered' }),
    (error) => error,
  );
  expect(failure.code).toBeUndefined();
});
