/** @jest-environment ./scripts/jest.service.mjs */
import { onlineManager } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { DEMO_PASSWORD } from '@service/world/seed/members';
import { Auth } from '@/api/endpoints/Auth';
import { service, signIn } from '@/api/testService';
import { endInAppConnection } from '@/hooks/inAppConnection';
import { secureStorage } from '@/platform/secureStorage';
import { endSession, startSession } from '@/stores/session';
import { encryptedStorageClear } from '@/stores/sessionTokens';
import { useGemStore } from '@/stores/useGemStore';
import { useSubscribeStore } from '@/stores/useSubscribeStore';
import { useUserStore } from '@/stores/useUserStore';
import { listenToSession } from './listenToSession';
import { useRestoreLang } from './useRestoreLang';

const isStoreOpen = () => useSubscribeStore.getState().isInAppConnected;

/** Waits for the last step of the start, which opens the connection to the phone's store. */
async function start() {
  endInAppConnection();
  renderHook(useRestoreLang).unmount();
  await waitFor(() => expect(isStoreOpen()).toBe(true));
}

it('brings the member up to date, and signs out only one who surely has no tokens', async () => {
  await signIn('ann');
  useUserStore.setState({ wallet: undefined, lastLoginPlatform: 'google' });
  await start();
  expect(useUserStore.getState().wallet).toBeGreaterThan(0);
  expect(useUserStore.getState()).toMatchObject({ channel: { channelId: 'ann' }, lastLoginPlatform: 'google' });
  expect(service.control.requests({ path: '/category' })).toHaveLength(1);

  const read = jest.spyOn(secureStorage, 'get').mockRejectedValue(new Error('locked'));
  await start();
  read.mockRestore();
  expect(useUserStore.getState().userInfo).toBeDefined();

  await encryptedStorageClear();
  await start();
  expect(useUserStore.getState().userInfo).toBeUndefined();
});

it('opens the store whether or not the categories came, and closes it until the next member comes', async () => {
  listenToSession();
  await signIn('ann');
  service.control.refuse({ path: '/category', code: 'API1001', times: 2 });
  await start();
  await endSession();
  expect(isStoreOpen()).toBe(false);
  await startSession(await Auth.SignInApi({ email: 'ann@kivo.test', password: DEMO_PASSWORD }));
  await waitFor(() => expect(isStoreOpen()).toBe(true));
});

it('offers gems after a start without a network, as soon as there is one', async () => {
  useGemStore.setState({ isGemActive: false });
  service.control.refuse({ path: '/common/app/version-check', code: 'API1001' });
  onlineManager.setOnline(false);
  await start();
  expect(useGemStore.getState().isGemActive).toBe(false);
  onlineManager.setOnline(true);
  await waitFor(() => expect(useGemStore.getState().isGemActive).toBe(true));
});
