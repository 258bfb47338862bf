import { network } from './network';
import { IsIos } from './system';

it('counts a network of unknown type as one, since an iPhone with a VPN names no other', async () => {
  globalThis.expo.modules.ExpoNetwork.getNetworkStateAsync = async () => ({ type: 'UNKNOWN', isConnected: true });
  expect((await network.get()).isConnected).toBe(true);
});

it.each([
  ['is new', async () => null, IsIos ? null : 'token'],
  ['was started before', async () => '{}', 'token'],
  ["can't read what it has stored", () => Promise.reject(new Error('locked')), 'token'],
])('an installation that %s has the right tokens', async (_, read, expected) => {
  jest.resetModules();
  const { default: AsyncStorage } = await import('@react-native-async-storage/async-storage');
  const { secureStorage } = await import('./secureStorage');
  await secureStorage.set('refresh_token', 'token');
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(read);
  expect(await secureStorage.get('refresh_token')).toBe(expected);
});
