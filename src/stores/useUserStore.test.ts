import type { UserChannel, UserInfo } from '@/api/records/account';
import { endSession } from './session';
import { useUserStore } from './useUserStore';

const userInfo = { userNumber: 7, socialPlatform: 'google' } as UserInfo;
const channel = { channelId: 'ann' } as UserChannel;
const kept = { userInfo, channel, wallet: 5, lastLoginPlatform: 'google', profileImgRefreshing: true };

/** The application starts with this record in its storage. */
const restart = () => {
  useUserStore.setState(useUserStore.getInitialState(), true);
  localStorage.setItem('user-store', JSON.stringify({ state: kept, version: 0 }));
  return useUserStore.persist.rehydrate();
};

it('knows the member after a restart, and reloads no pictures', async () => {
  await restart();
  expect(useUserStore.getState()).toMatchObject({ ...kept, profileImgRefreshing: false });
});

it('forgets the member at a sign-out that comes before the record was read', async () => {
  const reading = restart();
  await endSession();
  await reading;
  expect(JSON.parse(localStorage.getItem('user-store')!).state).toEqual({
    lastLoginPlatform: 'google',
    profileImgRefreshing: false,
  });
});

it('empties what a new record does not have', async () => {
  await restart();
  useUserStore.getState().setUser({ userInfo, channel });
  expect(JSON.parse(localStorage.getItem('user-store')!)).toEqual({
    state: { userInfo, channel, profileImgRefreshing: false },
    version: 0,
  });
});
