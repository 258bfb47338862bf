/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, waitFor } from '@testing-library/react';
import { service } from '@/api/testService';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { VodRecord } from './VodRecord';

it('lets a video play on while the server is asked again for what it refused to tell', async () => {
  service.control.refuse({ path: '/category/info', code: 'NEW1', times: 9 });
  useVodInfoStore.getState().setVodInfo({ vodNo: 101, channelId: 'ann' });
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const { unmount } = render(<VodRecord />, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  const isPlaying = () => useVodInfoStore.getState().playStart;
  expect(isPlaying()).toBe(false);
  await waitFor(() => expect(isPlaying()).toBe(true));

  const stops = jest.fn();
  useVodInfoStore.subscribe(({ playStart }) => playStart || stops());
  await act(() => client.refetchQueries({ predicate: ({ state }) => state.status === 'error' }));
  expect(service.control.requests({ path: '/category/info' })).toHaveLength(2);
  expect(stops).not.toHaveBeenCalled();
  unmount();
  client.clear();
});
