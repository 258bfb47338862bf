import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { UserChannel, UserInfo } from '@/api/records/account';
import type { LiveStatus } from '@/features/chat/liveStatus';
import type { DevuDaviSDK } from '@/features/chat/relay/DevuDaviSDK';
import { useSdkChat } from '@/features/chat/useSdkChat';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { BroadcastModule } from '@/native/BroadcastModule';
import { phone } from '@/platform/browser/phone';
import { useUserStore } from '@/stores/useUserStore';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { useStopRules } from './useStopRules';

const stopBroadcast = jest.spyOn(BroadcastModule!, 'stopBroadcast').mockImplementation();
const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

/** The relay lets everybody in. */
const channel = { isIn: () => false, in: async () => undefined, out: async () => undefined };

async function open(startBroadcast: boolean, chatOf = 'me') {
  useUserStore.setState({ userInfo: {} as UserInfo, channel: { channelId: 'me' } as UserChannel });
  useSdkStore.setState({ sdk: { channel } as unknown as DevuDaviSDK });
  const chat = renderHook(() => useSdkChat({ channelId: chatOf }));
  await act(() => chat.result.current.onChannelIn());
  useSdkStore.getState().initializeState();
  useBroadcastStore.setState({ startBroadcast });
  stopBroadcast.mockClear();
  const notices: string[] = [];
  const rules = renderHook(() => useStopRules((notice) => notices.push(notice)), { wrapper });
  const close = () => [rules, chat].forEach(({ unmount }) => unmount());
  return { notices, close, isLive: () => useBroadcastStore.getState().startBroadcast };
}

it.each<[LiveStatus, number, string, boolean]>([
  ['OFF', -7, 'OFF', false],
  ['OFF_FORCE', -8, 'OFF_FORCE', false],
  ['BLACK', -6, 'OFF_FORCE', false],
  ['VIEWER_SUSPENDED', -4, 'OFF_FORCE', true],
  ['FORCED_LOGOUT', -5, 'SIGNED_OUT', true],
])('%s ends the own stream; before it, or told by another chat, it counts only for the account', async (...rule) => {
  const [status, stopType, notice, isOfAccount] = rule;
  for (const [isLive, chatOf, isMeant] of [
    [true, 'me', true],
    [true, 'ann', isOfAccount],
    [false, 'me', isOfAccount],
  ] as const) {
    const studio = await open(isLive, chatOf);
    act(() => useSdkStore.getState().setLiveStatus(status));
    expect([studio.notices, studio.isLive()]).toEqual([isMeant ? [notice] : [], isLive && !isMeant]);
    expect(stopBroadcast.mock.calls).toEqual(isMeant ? [[stopType]] : []);
    studio.close();
  }
});

it.each([
  ['API1004', 'OFF_FORCE'],
  ['API1006', 'SIGNED_OUT'],
  ['API1000', 'SIGNED_OUT'],
])('says once what has ended the session: after %s it is %s', async (code, notice) => {
  const { notices, close, isLive } = await open(true);
  const queryFn = () => Promise.reject(Object.assign(new Error(), { code }));
  await act(() => client.prefetchQuery({ queryKey: [code], queryFn }));
  act(() => void useUserStore.getState().resetUserInfo());
  expect([notices, isLive()]).toEqual([[notice], false]);
  close();
});

it('stops without a network or behind a locked screen, and tells a camera that fails from both', async () => {
  const { notices, close, isLive } = await open(true);
  act(() => phone.setState({ isLocked: true }));
  expect([notices, isLive(), stopBroadcast.mock.lastCall]).toEqual([[], false, [-3]]);

  act(() => useBroadcastStore.setState({ startBroadcast: true }));
  act(() => phone.setState({ network: 'none' }));
  expect([notices.at(-1), isLive(), stopBroadcast.mock.lastCall]).toEqual(['NETWORK_PROBLEM', false, [-2]]);

  act(() => useBroadcastStore.getState().setIsFailCameraRender(true));
  expect([notices.at(-1), useBroadcastStore.getState().isFailCameraRender]).toEqual(['BROADCST_PROBLEM', false]);
  close();
});
