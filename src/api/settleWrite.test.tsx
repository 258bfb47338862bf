/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useWaitingWrites } from '@/stores/useWaitingWrites';
import { Post } from './endpoints/Post';
import { createMutation } from './queries/createMutation';
import { settleWrite } from './settleWrite';
import { service, signIn } from './testService';

const POST = '/channel/post';
const { control } = service;
const client = new QueryClient({ defaultOptions: { mutations: { gcTime: 0 } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

const usePublish = createMutation(
  (content: string) =>
    settleWrite({
      send: () => Post.createPost({ content, isFixed: false }),
      findOut: async () => {
        const { communityPosts } = await Post.getChannelPost({ channelId: 'ann', limit: 1, page: 1 });
        return communityPosts.find((post) => post.content === content);
      },
    }),
  { mutationKey: ['publish'] },
);

const render = () => renderHook(() => usePublish(), { wrapper });

const publishedTimes = () => control.requests({ path: POST }).filter(({ method }) => method === 'POST').length;

beforeEach(async () => {
  await signIn('ann');
  control.clearFaults();
  control.clearRequests();
});

it('sends once what was done while its answer was lost, and nothing else until that is known', async () => {
  control.loseAnswer({ path: POST, method: 'POST' });
  /** No line for the first question either. */
  control.loseAnswer({ path: POST, method: 'GET' });
  const closed = render();
  act(() => {
    closed.result.current.mutate('Hello');
    closed.result.current.mutate('Hello');
  });
  closed.unmount();

  const { result } = render();
  expect(result.current.isPending).toBe(true);
  await act(() => expect(result.current.mutateAsync('Something else')).rejects.toThrow());
  await waitFor(() => expect(useWaitingWrites.getState().count).toBe(1), { timeout: 5000 });
  await waitFor(() => expect(result.current.isPending).toBe(false), { timeout: 5000 });
  expect(useWaitingWrites.getState().count).toBe(0);
  expect(publishedTimes()).toBe(1);
  await act(() => result.current.mutateAsync('Something else'));
  expect(publishedTimes()).toBe(2);
});

const loseRequest = () => jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Lost'));

it.each([
  ['refused', () => control.refuse({ path: POST, code: 'API1003' }), { code: 'API1003' }],
  ['lost on its way there', loseRequest, { message: 'POST /channel/post: Lost' }],
])('fails when the request was %s', async (_, prepare, failure) => {
  const { result } = render();
  prepare();
  await act(() => expect(result.current.mutateAsync('Never')).rejects.toMatchObject(failure));
  expect(publishedTimes()).toBe('code' in failure ? 1 : 0);
});

it('sends nothing anew that a slow server has done after it had said no', async () => {
  const send = jest.fn(() => Promise.reject(new Error('Lost')));
  const done: string[] = [];
  const write = () => settleWrite({ what: ['gift', 10], send, findOut: () => Promise.resolve(done[0]) });
  await expect(write()).rejects.toThrow('Lost');
  done.push('given');
  expect(await write()).toBe('given');
  expect(send).toHaveBeenCalledTimes(1);
});

it('sends nothing of a member who has left the device to another one by then', async () => {
  const send = jest.fn(() => Promise.resolve('sent'));
  const look = () => signIn('bob');
  await expect(settleWrite({ look, send, findOut: () => Promise.resolve(undefined) })).rejects.toThrow();
  expect(send).not.toHaveBeenCalled();
});
