/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { signIn } from '@/api/testService';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { useLiveInfoRecord } from './useLiveInfoRecord';

it("knows a channel's subscriber, who may use its emoticons", async () => {
  await signIn('ann');
  useLiveVisibleStore.setState({ isLiveVisible: true });
  useLiveInfoStore.getState().updateLiveInfo('channelId', 'cleo');
  const client = new QueryClient();
  const { unmount } = renderHook(useLiveInfoRecord, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  await waitFor(() => expect(useLiveInfoStore.getState().isSubscriber).toBe(true));
  unmount();
  client.clear();
});
