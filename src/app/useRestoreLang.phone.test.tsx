import { act, create } from 'react-test-renderer';
import { signIn } from '@/api/testService';
import { IsIos } from '@/platform/system';
import { useSubscribeStore } from '@/stores/useSubscribeStore';
import { useUserStore } from '@/stores/useUserStore';
import { useRestoreLang } from './useRestoreLang';

function Start() {
  useRestoreLang();
  return null;
}

/** The last step of a start opens the connection to the phone's store. */
async function start() {
  const end = new Promise((resolve) => useSubscribeStore.subscribe(resolve));
  await act(async () => void create(<Start />));
  await end;
}

it('signs in no member of an earlier installation, though the first start had no network', async () => {
  await signIn('ann');
  const { default: AsyncStorage } = await import('@react-native-async-storage/async-storage');
  useUserStore.setState(useUserStore.getInitialState());
  await AsyncStorage.clear();

  const request = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  await start();
  request.mockRestore();
  await start();
  // Android deletes the tokens itself.
  expect(Boolean(useUserStore.getState().userInfo)).toBe(!IsIos);
});
