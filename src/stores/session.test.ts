import type { SignInResult } from '@/api/records/account';
import { secureStorage } from '@/platform/secureStorage';
import { onSessionStart, startSession } from './session';
import { getRefreshToken } from './sessionTokens';
import { useUserStore } from './useUserStore';

const reply = {
  accessToken: 'unreadable',
  refreshToken: 'refresh',
  userInfo: { socialPlatform: 'google' },
  channel: { channelId: 'ann' },
} as SignInResult;

const heard = jest.fn();
onSessionStart(() => {
  throw new Error('a listener that fails');
});
onSessionStart(heard);

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});

it.each<[string, Partial<SignInResult>, 'open' | 'locked']>([
  ['no member', { userInfo: undefined }, 'open'],
  ['no tokens', { accessToken: undefined, refreshToken: undefined }, 'open'],
  ['tokens that the phone refuses to keep', {}, 'locked'],
])('stays a guest, and tells nobody, after a reply with %s', async (_, missing, storage) => {
  if (storage === 'locked') jest.spyOn(secureStorage, 'set').mockRejectedValueOnce(new Error('locked'));
  await expect(startSession({ ...reply, ...missing })).rejects.toThrow();
  expect(useUserStore.getState().userInfo).toBeUndefined();
  expect(await getRefreshToken()).toBeFalsy();
  expect(heard).not.toHaveBeenCalled();
});

it('tells every listener of the member, whatever one of them does', async () => {
  await startSession(reply);
  expect(useUserStore.getState()).toMatchObject({ channel: reply.channel, lastLoginPlatform: 'google' });
  expect(heard).toHaveBeenCalledWith(reply);
});
