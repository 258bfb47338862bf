import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { useSdkStore } from '@/features/chat/useSdkStore';
import type { ChannelOptions } from '@/features/chat/relay/protocol';
import { useStreamEnd } from './useStreamEnd';

const { setState, getState } = useSdkStore;
const tell = (value: Partial<ChannelOptions>) => getState().setChannelOption({ type: 'CHANNEL_OPTION', value });

it('asks once for a stream that has started again while the relay was away, and hears of its end', () => {
  setState({ isNexusConnected: true });
  const client = new QueryClient();
  const ask = jest.spyOn(client, 'invalidateQueries');
  const { result } = renderHook(() => useStreamEnd('ann'), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  act(() => getState().setLiveStatus('OFF'));
  expect(result.current).toBe(true);
  act(() => setState({ isNexusConnected: false }));
  act(() => setState({ isNexusConnected: true }));
  act(() => tell({ isLive: true }));
  act(() => tell({ title: 'Soon' }));
  expect(result.current).toBe(false);
  expect(ask).toHaveBeenCalledTimes(1);
  act(() => getState().setLiveStatus('OFF'));
  expect(result.current).toBe(true);
});
