import { AppState } from 'react-native';
import { act, create } from 'react-test-renderer';
import { storage } from '@/platform/storage';

/** What a phone says, until its next start, of a server that orders the build's own scripts back. */
const order = async () => ({ isAvailable: false, isNew: false, isRollBackToEmbedded: true });
const phone = {
  isEnabled: true,
  shouldDeferToNativeForAPIMethodAvailabilityInDevelopment: true,
  checkForUpdateAsync: jest.fn(order),
  fetchUpdateAsync: jest.fn(order),
};

it("goes back to the build's own scripts, once, and names no release any more", async () => {
  Object.assign(globalThis.expo.modules, { ExpoUpdates: phone });
  const { SCRIPT_VERSION_KEY, useScriptUpdateSync } = await import('./useScriptUpdateSync');
  function Root() {
    useScriptUpdateSync();
    return null;
  }
  await storage.set(SCRIPT_VERSION_KEY, '"v12"');
  const listen = jest.spyOn(AppState, 'addEventListener');
  await act(async () => void create(<Root />));
  const comeBack = () => act(async () => listen.mock.lastCall![1]('active'));
  await comeBack();
  await comeBack();
  expect(phone.checkForUpdateAsync).toHaveBeenCalledTimes(2);
  expect(phone.fetchUpdateAsync).toHaveBeenCalledTimes(1);
  expect(await storage.get(SCRIPT_VERSION_KEY)).toBeNull();
});
