/** @jest-environment ./scripts/jest.service.mjs */
import { waitFor } from '@testing-library/react';
import { Channel } from '@/api/endpoints/Channel';
import { service, signIn } from '@/api/testService';
import { useUserStore } from '@/stores/useUserStore';
import { queryClient } from './queryClient';

const isSignedIn = () => Boolean(useUserStore.getState().userInfo);

it('signs out when a query hears that the account was stopped, not when a mutation does', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await signIn('ann');
  service.control.refuse({ path: '/channel/*', code: 'API1004', times: 2 });

  const follow = queryClient.getMutationCache().build(queryClient, { mutationFn: Channel.postChannelFollow });
  await expect(follow.execute('bob')).rejects.toMatchObject({ code: 'API1004' });
  expect(isSignedIn()).toBe(true);

  const news = queryClient.fetchQuery({ queryKey: ['newsfeed'], queryFn: Channel.getNewsfeed, retry: false });
  await expect(news).rejects.toMatchObject({ code: 'API1004' });
  await waitFor(() => expect(isSignedIn()).toBe(false));
});
