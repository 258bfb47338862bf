/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { MemberChannel } from '@/api/endpoints/MemberChannel';
import { expireToken, service, signIn } from '@/api/testService';
import { settings } from '@/platform/settings';
import { endSession, onSessionEnd } from '@/stores/session';
import { continueChatAs, continueChatAsVisitor } from './chatIdentity';
import { useChatVisit } from './useChatVisit';
import { useSdkStore } from './useSdkStore';

const { control, relay } = service;
settings.NEXUS_BASE_URL = settings.API_BASE_URL.replace(/^http(.*)api$/, 'ws$1relay');

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

const openView = (initialProps: string) =>
  renderHook((channelId) => useChatVisit({ channelId }), { initialProps, wrapper });

const untilIn = (timeout = 5000) =>
  waitFor(() => expect(useSdkStore.getState().isChannelIn).toBe(true), { timeout });
const viewers = (channelId: string) => relay.clients(channelId).map(({ viewerId }) => viewerId);

async function close(view: ReturnType<typeof openView>, channelId = 'ann') {
  view.unmount();
  await waitFor(() => expect(viewers(channelId)).toEqual([]));
}

async function say(text: string) {
  relay.sendChat({ channelId: 'ann', viewerId: 'ann', text });
  const message = expect.objectContaining({ chatMessage: text });
  await waitFor(() => expect(useSdkStore.getState().chatList).toContainEqual(message));
}

beforeEach(() => signIn('tom'));
afterAll(() => client.clear());

it.each([
  ['short', 1, true],
  ['long', 3.2, false],
])('comes back after a %s loss of the relay, alone and without help', async (_, seconds, isKept) => {
  const view = openView('ann');
  await untilIn();
  await say('before');
  const [first] = useSdkStore.getState().chatList;

  relay.stop(seconds);
  await waitFor(() => expect(useSdkStore.getState().isChannelIn).toBe(false));
  expect(view.result.current.onChatSubmit('lost?')).toBe(false);
  await untilIn();
  await say('after');
  expect(useSdkStore.getState().chatList.includes(first!)).toBe(isKept);
  expect(await view.result.current.onChatSubmit('found')).toBe(true);
  expect(viewers('ann')).toEqual(['tom']);
  await close(view);
}, 10_000);

it('makes one client for all who ask, and drops the one before', async () => {
  const view = openView('ann');
  await untilIn();
  const before = useSdkStore.getState().sdk;
  const { onSdkInit } = useSdkStore.getState();
  await act(() => Promise.all([onSdkInit(), onSdkInit()]));
  await untilIn();
  expect(useSdkStore.getState().sdk).not.toBe(before);
  expect(viewers('ann')).toEqual(['tom']);
  await close(view);
});

it('forgets the part that the member had in the last chat', async () => {
  await signIn('ann');
  const view = openView('bob');
  await waitFor(() => expect(useSdkStore.getState().isManager).toBe(true));
  view.rerender('sora');
  await waitFor(() => expect(viewers('sora')).toEqual(['ann']));
  expect(useSdkStore.getState().isManager).toBe(false);
  await close(view, 'sora');
});

it('goes on as the channel that the member switches to, with what that one may do', async () => {
  await signIn('ann');
  const view = openView('bob');
  await waitFor(() => expect(useSdkStore.getState().isManager).toBe(true));
  continueChatAs(await MemberChannel.postSwitchChannel('annsings'));
  await waitFor(() => expect(viewers('bob')).toEqual(['annsings']));
  expect(useSdkStore.getState().isManager).toBe(false);
  await close(view, 'bob');
});

it('enters as the member though the token has run out, and stays as a visitor after the sign-out', async () => {
  await expireToken();
  const view = openView('ann');
  await untilIn();
  expect(viewers('ann')).toEqual(['tom']);
  onSessionEnd(continueChatAsVisitor);
  await act(endSession);
  await waitFor(() => expect(viewers('ann')).toEqual(['']));
  await close(view);
});

it('renews a token that the relay refuses, reads as a visitor if that is no help, and tries again as the member', async () => {
  const identify = jest.spyOn(relay, 'identify');
  const refuse = (times: number) => {
    identify.mockClear();
    for (let count = 0; count < times; count += 1) identify.mockReturnValueOnce(undefined);
  };
  refuse(1);
  const view = openView('ann');
  await untilIn();
  expect(viewers('ann')).toEqual(['tom']);
  await close(view);

  refuse(2);
  const next = openView('ann');
  await untilIn();
  expect(viewers('ann')).toEqual(['']);
  await waitFor(() => expect(viewers('ann')).toEqual(['tom']), { timeout: 2000 });
  await close(next);
  identify.mockRestore();
});

it('does not enter as a visitor while the token cannot be renewed', async () => {
  const path = '/member/auth/refresh-token';
  await expireToken();
  control.clearRequests();
  control.refuse({ path, code: 'API1000', statusCode: 500 });
  const view = openView('ann');
  await waitFor(() => expect(control.requests({ path })).toHaveLength(1));
  await expect(untilIn(300)).rejects.toThrow();
  await untilIn();
  expect(viewers('ann')).toEqual(['tom']);
  await close(view);
});
