/** @jest-environment ./scripts/jest.service.mjs */
import { renderHook, waitFor } from '@testing-library/react';
import { service, signIn } from '@/api/testService';
import { encryptedStorageClear } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { useRestoreLang } from './useRestoreLang';

it('brings the member up to date, and signs out one who came to a new phone without the tokens', async () => {
  await signIn('ann');
  useUserStore.setState({ wallet: undefined, lastLoginPlatform: 'google' });
  renderHook(useRestoreLang).unmount();
  await waitFor(() => expect(useUserStore.getState().wallet).toBeGreaterThan(0));
  expect(useUserStore.getState()).toMatchObject({ channel: { channelId: 'ann' }, lastLoginPlatform: 'google' });
  await waitFor(() => expect(service.control.requests({ path: '/category' })).toHaveLength(1));

  await encryptedStorageClear();
  renderHook(useRestoreLang).unmount();
  await waitFor(() => expect(useUserStore.getState().userInfo).toBeUndefined());
});
