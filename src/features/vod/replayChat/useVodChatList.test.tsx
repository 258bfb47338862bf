/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { startStream } from '@service/world/streams';
import { service } from '@/api/testService';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodVideoStore } from '@/stores/useVodVideoStore';
import { useVodChatList } from './useVodChatList';

const client = new QueryClient({ defaultOptions: { queries: { gcTime: 0 } } });
const { setVideoCurrentTime, setIsVideoLoading } = useVodVideoStore.getState();

/** Says something in the stream that video 101 shows, at each of these seconds. */
function say(...seconds: number[]) {
  const { keptChats, videos } = service.world;
  const startedAt = 1_000_000;
  startStream(service.world, 'ann', { idx: 7, startedAt });
  videos.get(101)!.streamIdx = 7;
  const author = { identity: '', viewerId: 'bob', nickname: 'Bob', level: 0, subscribeMonth: 0 };
  const chats = seconds.map((second, id) => ({ ...author, id, message: `at&nbsp;${second}`, at: startedAt + second * 1000 }));
  keptChats.set('ann', chats);
}

/** Plays on to a second, as the player tells of it. */
async function play(end: number) {
  for (let time = useVodVideoStore.getState().videoCurrentTime; time < end; ) {
    time = Math.min(time + 1, end);
    act(() => setVideoCurrentTime(time));
    await waitFor(() => expect(client.isFetching()).toBe(0));
  }
}

it('tells each message at its second, none twice, and begins anew after a seek', async () => {
  const crowded = Array.from({ length: 250 }, (_, number) => 91 + number / 10);
  say(1, 2, 2, 90, ...crowded);
  useVodInfoStore.getState().setVodInfo({ vodNo: 101, channelId: 'ann' });
  const { result, unmount } = renderHook(useVodChatList, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  const read = () => result.current.chatList.map(({ message }) => message);
  await waitFor(() => expect(client.isFetching()).toBe(0));

  await play(1.9);
  expect(read()).toEqual(['at 1']);
  await play(89.9);
  expect(read()).toEqual(['at 1', 'at 2', 'at 2']);
  await play(90);
  expect(read()).toEqual(['at 1', 'at 2', 'at 2', 'at 90']);
  await play(130);
  expect(read()).toEqual(crowded.slice(-200).map((second) => `at ${second}`));

  act(() => setIsVideoLoading(true));
  expect(read()).toEqual([]);
  act(() => setVideoCurrentTime(60));
  act(() => setIsVideoLoading(false));
  await play(89.9);
  expect(read()).toEqual([]);
  await play(90);
  expect(read()).toEqual(['at 90']);
  unmount();
  client.clear();
});
