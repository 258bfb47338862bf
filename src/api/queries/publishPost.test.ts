/** @jest-environment ./scripts/jest.service.mjs */
import { service, signIn } from '@/api/testService';
import { Post } from '../endpoints/Post';
import { publishPost } from './publishPost';

it('publishes the first post of a channel, for which the server may name no list of posts', async () => {
  await signIn('ann');
  jest.spyOn(Post, 'getChannelPost').mockResolvedValueOnce({ totalCnt: 0, currentPage: 1 } as never);
  await publishPost({ content: 'Soup is ready', isFixed: false });
  expect([...service.world.posts.values()].at(-1)?.content).toBe('Soup is ready');
});
