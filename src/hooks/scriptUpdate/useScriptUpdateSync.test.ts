import { renderHook, waitFor } from '@testing-library/react';
import { navigationRef } from '@/navigation/container';
import * as alert from '@/platform/alert';
import { phone } from '@/platform/browser/phone';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';
import { SCRIPT_VERSION_KEY, useScriptUpdateSync } from './useScriptUpdateSync';

const ready = jest.spyOn(updates, 'notifyReady');
const sync = jest.spyOn(updates, 'sync').mockImplementation(async (onStatus) => onStatus('installed'));
const check = jest.spyOn(updates, 'check').mockResolvedValue({ label: 'v12', isMandatory: false });

/** One run of the application. With a first screen, unless it breaks before that. */
function start(hasScreen = true) {
  navigationRef.current = {
    isReady: () => hasScreen,
    addListener: () => () => undefined,
  } as unknown as typeof navigationRef.current;
  return renderHook(useScriptUpdateSync);
}

async function comeBack() {
  const asked = check.mock.calls.length;
  phone.setState({ appState: 'background' });
  phone.setState({ appState: 'active' });
  await waitFor(() => expect(check).toHaveBeenCalledTimes(asked + 1));
  await new Promise((resolve) => setTimeout(resolve, 20));
}

beforeEach(async () => {
  await storage.multiRemove(['scriptTrial', SCRIPT_VERSION_KEY]);
  jest.clearAllMocks();
});

it('installs an optional release quietly, and calls it good when it has shown its first screen', async () => {
  const first = start();
  await comeBack();
  expect(await storage.get(SCRIPT_VERSION_KEY)).toBe('"v12"');
  expect(ready).not.toHaveBeenCalled();
  first.unmount();

  start().unmount();
  await waitFor(() => expect(ready).toHaveBeenCalledTimes(1));
  start().unmount();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(ready).toHaveBeenCalledTimes(1);
});

it('leaves a release alone for a day that never got to its first screen', async () => {
  const first = start();
  await comeBack();
  first.unmount();
  start(false).unmount();
  await waitFor(async () => expect(await storage.get('scriptTrial')).toContain('startedAt'));

  const next = start();
  await comeBack();
  expect(sync).toHaveBeenCalledTimes(1);
  const tomorrow = Date.now() + 24 * 60 * 60 * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  await comeBack();
  expect(sync).toHaveBeenCalledTimes(2);
  next.unmount();
});

it('asks for a restart after a mandatory one', async () => {
  const show = jest.spyOn(alert, 'showAlert').mockImplementation(() => undefined);
  check.mockResolvedValue({ label: 'v13', isMandatory: true });
  const { unmount } = start();
  await comeBack();
  expect(show.mock.calls[0]?.[0].buttons).toMatchObject([{ text: 'Confirm' }]);
  unmount();
});
