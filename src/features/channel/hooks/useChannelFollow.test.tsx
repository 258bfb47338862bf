/** @jest-environment ./scripts/jest.service.mjs */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { service, signIn } from '@/api/testService';
import { useChannelFollow } from './useChannelFollow';

const client = new QueryClient({ defaultOptions: { queries: { gcTime: 0 } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    <NavigationContext value={{ canGoBack: () => true } as never}>
      <NavigationRouteContext value={{ key: 'channel', name: 'channel-detail' }}>{children}</NavigationRouteContext>
    </NavigationContext>
  </QueryClientProvider>
);

beforeEach(() => signIn('tom'));

it('follows a channel whose page is left right after the press', async () => {
  const { result, unmount } = renderHook(() => useChannelFollow('bob'), { wrapper });
  act(() => result.current.onFollowPress());
  unmount();
  await waitFor(() => expect(service.control.requests({ path: '/channel/follow' })).toHaveLength(1));
});

it('shows that a channel is followed whose record is missing', async () => {
  const { result } = renderHook(() => useChannelFollow('cleo'), { wrapper });
  act(() => result.current.onFollowPress());
  await waitFor(() => expect(result.current.isFollow).toBe(true));
});
