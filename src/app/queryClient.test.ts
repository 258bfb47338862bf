/** @jest-environment ./scripts/jest.service.mjs */
import { QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { Channel } from '@/api/endpoints/Channel';
import { service, signIn } from '@/api/testService';
import { endSession } from '@/stores/session';
import { useUserStore } from '@/stores/useUserStore';
import { listenToSession } from './listenToSession';
import { queryClient } from './queryClient';

const isSignedIn = () => Boolean(useUserStore.getState().userInfo);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => undefined));

it('signs out when a query hears that the account was stopped, not when a mutation does', async () => {
  await signIn('ann');
  service.control.refuse({ path: '/channel/*', code: 'API1004', times: 2 });

  const follow = queryClient.getMutationCache().build(queryClient, { mutationFn: Channel.postChannelFollow });
  await expect(follow.execute('bob')).rejects.toMatchObject({ code: 'API1004' });
  expect(isSignedIn()).toBe(true);

  const news = queryClient.fetchQuery({ queryKey: ['newsfeed'], queryFn: Channel.getNewsfeed, retry: false });
  await expect(news).rejects.toMatchObject({ code: 'API1004' });
  await waitFor(() => expect(isSignedIn()).toBe(false));
});

/** As a view shows it. */
function show<Data>(name: string, queryFn: () => Promise<Data>) {
  const observer = new QueryObserver(queryClient, { queryKey: [name], queryFn, retry: false });
  observer.subscribe(() => undefined);
  return () => observer.getCurrentResult().data;
}

it('asks for all that is on screen again when the session ends, and takes away what only members may read', async () => {
  listenToSession();
  await signIn('ann');
  const channel = show('channel', () => Channel.getChannelInfo('bob'));
  const news = show('news', Channel.getNewsfeed);
  await waitFor(() => expect(channel()?.myChannelRelatedInfo.isFollow).toBe(true));
  await waitFor(() => expect(news()).toBeDefined());

  await endSession();
  await waitFor(() => expect(channel()?.myChannelRelatedInfo.isFollow).toBe(false));
  await waitFor(() => expect(news()).toBeUndefined());
  queryClient.clear();
});
