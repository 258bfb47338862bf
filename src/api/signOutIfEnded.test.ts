/** @jest-environment ./scripts/jest.service.mjs */
import { onSessionEnd } from '@/stores/session';
import { getRefreshToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { Channel } from './endpoints/Channel';
import { signOutIfEnded } from './signOutIfEnded';
import { service, signIn } from './testService';

const { control } = service;
const SIGN_OUT = '/member/auth/sign-out';

const ended = jest.fn();
onSessionEnd(ended);

/** Two queries fail at the same moment, a third one later. */
async function fail(code: string) {
  control.refuse({ path: '/channel/newsfeed', code, times: 3 });
  const error: unknown = await Channel.getNewsfeed().catch((refusal: unknown) => refusal);
  await Promise.all([signOutIfEnded(error), signOutIfEnded(error)]);
  await signOutIfEnded(error);
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await signIn('ann');
  control.clearFaults();
  control.clearRequests();
  ended.mockClear();
});

it.each([
  ['the server agrees', () => undefined],
  ['the server refuses that too', () => control.refuse({ path: SIGN_OUT, code: 'API1004' })],
])('signs out completely and once when the account was stopped and %s', async (_, prepare) => {
  prepare();
  await fail('API1005');
  expect(control.requests({ path: SIGN_OUT })).toHaveLength(1);
  expect(ended).toHaveBeenCalledTimes(1);
  expect(useUserStore.getState()).toMatchObject({ userInfo: undefined, channel: undefined });
  expect(await getRefreshToken()).toBeNull();
});

it.each([
  ['another refusal', 'CHA43005', 'ann'],
  ['a refused guest', 'API1004', undefined],
])('leaves things as they are after %s', async (_, code, member) => {
  if (!member) useUserStore.getState().resetUserInfo();
  await fail(code);
  expect(control.requests({ path: SIGN_OUT })).toEqual([]);
  expect(ended).not.toHaveBeenCalled();
  expect(useUserStore.getState().channel?.channelId).toBe(member);
});
