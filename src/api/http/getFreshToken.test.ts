/** @jest-environment ./scripts/jest.service.mjs */
import { jwtDecode } from 'jwt-decode';
import { endSession, onSessionEnd } from '@/stores/session';
import { getAccessToken, getRefreshToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { Channel } from '../endpoints/Channel';
import { Member } from '../endpoints/Member';
import { StreamApi } from '../endpoints/StreamApi';
import { expireToken, service, signIn } from '../testService';

const REFRESH = '/member/auth/refresh-token';
const { control } = service;
const send = fetch;
const sent = jest.spyOn(globalThis, 'fetch');

const ended = jest.fn();
onSessionEnd(ended);

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await signIn('ann');
  await expireToken();
  control.clearFaults();
  control.clearRequests();
  ended.mockClear();
});

const refreshes = () => control.requests({ path: REFRESH });
const generations = (path: string) => control.requests({ path }).map(({ tokenGeneration }) => tokenGeneration);

it('renews an expired token once for two hundred requests, each of which carries the new one', async () => {
  control.slow({ path: REFRESH, milliseconds: 30 });
  const asked = Array.from({ length: 100 }, () => [Member.GetMeInfo(), StreamApi.getStreamList({})]).flat();
  await Promise.all(asked);
  expect(refreshes()).toMatchObject([{ status: 200, body: {}, tokenGeneration: 1 }]);
  expect(new Set([...generations('/member/me'), ...generations('/stream')])).toEqual(new Set([2]));
  expect(generations('/stream')).toHaveLength(100);

  await expireToken();
  await Member.GetMeInfo();
  expect(generations('/member/me').at(-1)).toBe(3);
}, 30_000);

describe('a token that the server has ended before its time', () => {
  beforeEach(async () => {
    await signIn('ann');
    control.expireTokens();
  });

  it('is renewed once for all who were refused, and each request is done', async () => {
    await Promise.all([Member.GetMeInfo(), Member.GetMeInfo(), Channel.postChannelFollow('bob')]);
    expect(refreshes()).toHaveLength(1);
    expect(generations('/member/me')).toEqual([1, 1, 2, 2]);
    expect(generations('/channel/follow')).toEqual([1, 2]);
  });

  it('is not replaced by that of whoever has signed in meanwhile', async () => {
    sent.mockImplementationOnce(async (...request) => {
      const response = await send(...request);
      await signIn('bob');
      return response;
    });
    await expect(Channel.postChannelFollow('cleo')).rejects.toMatchObject({ code: 'API1001' });
    expect(generations('/channel/follow')).toHaveLength(1);
  });
});

it('signs out, once, when the server refuses the renewal, and sends the requests as a guest', async () => {
  useUserStore.setState({ wallet: 7, lastLoginPlatform: 'google' });
  control.refuse({ path: REFRESH, code: 'API1007' });
  const [me, streams] = await Promise.allSettled([Member.GetMeInfo(), StreamApi.getStreamList({})]);
  expect(me).toMatchObject({ status: 'rejected', reason: { code: 'API1001', statusCode: 401 } });
  expect(streams.status).toBe('fulfilled');
  expect(refreshes()).toHaveLength(1);
  expect(ended).toHaveBeenCalledTimes(1);
  const { userInfo, channel, wallet, lastLoginPlatform } = useUserStore.getState();
  expect({ userInfo, channel, wallet, lastLoginPlatform }).toEqual({ lastLoginPlatform: 'google' });
  expect(await getRefreshToken()).toBeNull();
});

it.each([
  ['does not answer', () => sent.mockRejectedValueOnce(new TypeError('Failed to fetch'))],
  ['refuses for another reason', () => control.refuse({ path: REFRESH, code: 'BUSY', statusCode: 403 })],
])('stays signed in when the server %s', async (_, prepare) => {
  prepare();
  await StreamApi.getStreamList({});
  await StreamApi.getStreamList({});
  expect(generations('/stream')).toEqual([undefined, 2]);
  expect(ended).not.toHaveBeenCalled();
});

it('goes on as a guest, still signed in, when the renewal is not answered within ten seconds', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance', 'Date'] });
  const asked = new Promise<void>((resolve) => {
    sent.mockImplementationOnce((_, init) => {
      resolve();
      return new Promise((__, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))));
    });
  });
  const streams = StreamApi.getStreamList({});
  await asked;
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  await streams;
  expect(generations('/stream')).toEqual([undefined]);
  expect(ended).not.toHaveBeenCalled();
});

it.each([
  ['an answer', 'sign-out', () => endSession(), null],
  ['an answer', 'sign-in', () => signIn('bob'), 'bob'],
  ['a refusal', 'sign-in', () => signIn('bob'), 'bob'],
])('drops %s that comes after a %s', async (answer, _, act, channelId) => {
  if (answer === 'a refusal') control.refuse({ path: REFRESH, code: 'API1007' });
  sent.mockImplementationOnce(async (...request) => {
    const response = await send(...request);
    await act();
    return response;
  });
  await StreamApi.getStreamList({});
  expect(refreshes()).toHaveLength(1);
  expect(generations('/stream')).toEqual([channelId ? 1 : undefined]);
  const token = await getAccessToken();
  expect(token && jwtDecode(token)).toEqual(channelId && expect.objectContaining({ channelId }));
  expect(Boolean(await getRefreshToken())).toBe(Boolean(channelId));
});
