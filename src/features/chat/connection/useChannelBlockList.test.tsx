/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { signIn } from '@/api/testService';
import { endSession } from '@/stores/session';
import { useChannelStore } from '@/stores/useChannelStore';
import { useChannelBlockList } from './useChannelBlockList';

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

const expectBlocked = (...channelIds: string[]) =>
  waitFor(() => expect([...useChannelStore.getState().blockUserSet]).toEqual(channelIds));

it('knows whom the member has blocked, whenever they sign in beside a running stream', async () => {
  const { unmount } = renderHook(useChannelBlockList, { wrapper });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  for (let time = 0; time < 2; time += 1) {
    await act(() => signIn('ann'));
    await expectBlocked('max');
    await act(endSession);
    await expectBlocked();
  }
  unmount();
  client.clear();
});
