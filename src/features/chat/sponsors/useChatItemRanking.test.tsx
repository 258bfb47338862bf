/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { service } from '@/api/testService';
import { settings } from '@/platform/settings';
import { useChatVisit } from '../useChatVisit';
import { useSdkStore } from '../useSdkStore';
import { useChatItemRanking } from './useChatItemRanking';

settings.NEXUS_BASE_URL = settings.API_BASE_URL.replace(/^http(.*)api$/, 'ws$1relay');

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

it('follows the gifts of the chat until another stream opens, and changes no other ranking on screen', async () => {
  const { result, unmount } = renderHook(
    () => {
      useChatVisit({ channelId: 'ann' });
      return {
        live: useChatItemRanking({ channelId: 'ann', isInChat: true }),
        page: useChatItemRanking({ channelId: 'bob', isInChat: true }),
      };
    },
    { wrapper },
  );
  await waitFor(() => expect([useSdkStore.getState().isChannelIn, client.isFetching()]).toEqual([true, 0]));
  const { weeklyRank } = result.current.page;
  service.control.clearRequests();

  service.control.giftGems({ channelId: 'ann', viewerId: 'tom', count: 90_000 });
  await waitFor(() => expect(result.current.live.weeklyRank[0]?.amount).toBeGreaterThanOrEqual(90_000));
  expect(result.current.live.monthlyRank[0]?.name).toBe(result.current.live.weeklyRank[0]?.name);
  expect(result.current.page.weeklyRank).toEqual(weeklyRank);
  expect(service.control.requests({ path: '/item/ranking/ann' })).toEqual([]);

  const getRanking = () => client.getQueryData(['item-ranking', 'ann']);
  const ranking = getRanking();
  // What opens another stream does first.
  useSdkStore.getState().initializeState();
  expect(getRanking()).toEqual(ranking);
  unmount();
});

it('knows the gifts that came while another page was above, and while the connection was lost', async () => {
  const { result, rerender, unmount } = renderHook(
    ({ isInChat }) => {
      useChatVisit({ channelId: 'cleo' });
      return useChatItemRanking({ channelId: 'cleo', isInChat });
    },
    { wrapper, initialProps: { isInChat: true } },
  );
  const expectFirst = (amount: number) =>
    waitFor(() => expect(result.current.weeklyRank[0]?.amount).toBeGreaterThanOrEqual(amount), { timeout: 4000 });
  await waitFor(() => expect([useSdkStore.getState().isChannelIn, client.isFetching()]).toEqual([true, 0]));
  rerender({ isInChat: false });
  service.control.giftGems({ channelId: 'cleo', viewerId: 'tom', count: 90_000 });
  await waitFor(() => expect(useSdkStore.getState().itemRank.monthlyRank).not.toEqual([]));
  rerender({ isInChat: true });
  await expectFirst(90_000);

  service.control.stopRelay({ seconds: 0.1 });
  await waitFor(() => expect(useSdkStore.getState().isNexusConnected).toBe(false));
  service.control.giftGems({ channelId: 'cleo', viewerId: 'bob', count: 900_000 });
  await expectFirst(900_000);
  unmount();
});
