/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Channel } from '@/api/endpoints/Channel';
import type { ChannelSwitchResult } from '@/api/records/account';
import { service, signIn } from '@/api/testService';
import { announceChannelSwitch } from '@/stores/session';
import { useFollowedChannels } from './useFollowedChannels';

const { world, control } = service;

/** The channels in the order in which they are followed. The list shows the latest first. */
const ids = [...world.channels.keys()]
  .filter((channelId) => !control.channels().some((live) => live.channelId === channelId))
  .slice(0, 100);

const asked = () => control.requests({ path: '/main/follow' }).map(({ query }) => Number(query.page));

async function open() {
  ids.forEach((channelId, since) => world.follows.add('tom', channelId, since));
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: 0 } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const view = renderHook(({ isFocused }) => useFollowedChannels(isFocused), {
    wrapper,
    initialProps: { isFocused: true },
  });
  const { result } = view;
  const shown = () => result.current.streamerList?.map(({ channelId }) => channelId) ?? [];
  await waitFor(() => expect(shown()).toHaveLength(20));
  return {
    shown,
    isLive: (channelId: string) =>
      result.current.streamerList?.find((row) => row.channelId === channelId)?.isStreaming,
    async readOn() {
      const before = shown().length;
      await act(() => result.current.query.fetchNextPage());
      await waitFor(() => expect(shown().length).toBeGreaterThan(before));
    },
    async remove(channelId: string) {
      await Channel.deleteChannelFollow(channelId);
      result.current.onRemoved();
    },
    lookAt: (first: number, last: number) =>
      result.current.onViewableItemsChanged({
        viewableItems: shown()
          .slice(first, last + 1)
          .map((channelId) => ({ item: { channelId } })),
      }),
    async leaveAndReturn(meanwhile: () => unknown) {
      view.rerender({ isFocused: false });
      await meanwhile();
      control.clearRequests();
      view.rerender({ isFocused: true });
      await waitFor(() => expect(result.current.query.isFetching).toBe(false));
    },
  };
}

beforeAll(() => signIn('tom'));
beforeEach(() => control.clearRequests());

it.each([1, 4, 25])('shows all channels to whoever removes %i of them, and keeps their rows', async (count) => {
  const list = await open();
  await list.readOn();
  const before = list.shown();
  for (const channelId of before.slice(0, count)) await list.remove(channelId);
  await list.readOn();
  expect(list.shown().slice(0, 40)).toEqual(before);
  while (list.shown().length < ids.length) await list.readOn();
  expect([...list.shown()].sort()).toEqual([...ids].sort());
});

it('asks only for the pages around the view when it is opened again, and loses nothing', async () => {
  const list = await open();
  for (let page = 2; page <= 5; page += 1) await list.readOn();
  const before = list.shown();
  await list.remove(before[0]!);
  list.lookAt(45, 52);
  await list.leaveAndReturn(() => Channel.deleteChannelFollow(before[47]!));
  expect(asked().length).toBeLessThan(5);
  expect(list.shown()).not.toContain(before[47]);
  while (list.shown().length < 99) await list.readOn();
  expect(list.shown()).toEqual(before.filter((channelId) => channelId !== before[47]));
});

it.each([1, 19])('shows %i who were followed elsewhere or have gone live above a view that is far down', async (count) => {
  const list = await open();
  for (let page = 2; page <= 4; page += 1) await list.readOn();
  const before = list.shown();
  const streamer = before[30]!;
  const others = control.channels().slice(0, count).map(({ channelId }) => channelId);
  list.lookAt(65, 72);
  await list.leaveAndReturn(() => {
    others.forEach((channelId) => world.follows.add('tom', channelId, Date.now()));
    control.startStream({ channelId: streamer });
  });
  expect(list.shown().indexOf(streamer)).toBeLessThan(20);
  expect([...list.shown()].sort()).toEqual([...before, ...others].sort());
  expect(list.isLive(streamer)).toBe(true);
  await list.leaveAndReturn(() => control.endStream({ channelId: streamer }));
  expect(list.isLive(streamer)).toBe(false);
  others.forEach((channelId) => world.follows.remove('tom', channelId));
});

it('keeps nothing of the channels that another channel of the member followed', async () => {
  const list = await open();
  for (let page = 2; page <= 4; page += 1) await list.readOn();
  list.lookAt(65, 72);
  await list.leaveAndReturn(() => {
    ids.slice(1).forEach((channelId) => world.follows.remove('tom', channelId));
    announceChannelSwitch({} as ChannelSwitchResult);
  });
  expect(list.shown()).toEqual([ids[0]]);
});
