import { act, renderHook } from '@testing-library/react';
import type { LiveStatus } from '@/features/chat/liveStatus';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { BroadcastModule } from '@/native/BroadcastModule';
import { phone } from '@/platform/browser/phone';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { useStopRules } from './useStopRules';

const stopBroadcast = jest.spyOn(BroadcastModule!, 'stopBroadcast').mockImplementation();

function open(startBroadcast: boolean) {
  useSdkStore.getState().initializeState();
  useBroadcastStore.setState({ startBroadcast });
  stopBroadcast.mockClear();
  const notices: string[] = [];
  const { unmount } = renderHook(() => useStopRules((notice) => notices.push(notice)));
  return { notices, unmount, isLive: () => useBroadcastStore.getState().startBroadcast };
}

it.each<[LiveStatus, number, string, boolean]>([
  ['OFF', -7, 'OFF', false],
  ['OFF_FORCE', -8, 'OFF_FORCE', false],
  ['BLACK', -6, 'OFF_FORCE', false],
  ['VIEWER_SUSPENDED', -4, 'OFF_FORCE', true],
  ['FORCED_LOGOUT', -5, 'OFF_FORCE', true],
])('%s ends the own stream, and counts before it only for the account', (status, stopType, notice, isOfAccount) => {
  const live = open(true);
  act(() => useSdkStore.getState().setLiveStatus(status));
  expect([live.notices, live.isLive()]).toEqual([[notice], false]);
  expect(stopBroadcast.mock.calls).toEqual([[stopType]]);
  live.unmount();

  const waiting = open(false);
  act(() => useSdkStore.getState().setLiveStatus(status));
  expect(waiting.notices).toEqual(isOfAccount ? [notice] : []);
  waiting.unmount();
});

it('stops without a network or behind a locked screen, and tells a camera that fails from both', () => {
  const { notices, unmount, isLive } = open(true);
  act(() => phone.setState({ isLocked: true }));
  expect([notices, isLive(), stopBroadcast.mock.lastCall]).toEqual([[], false, [-3]]);

  act(() => useBroadcastStore.setState({ startBroadcast: true }));
  act(() => phone.setState({ network: 'none' }));
  expect([notices.at(-1), isLive(), stopBroadcast.mock.lastCall]).toEqual(['NETWORK_PROBLEM', false, [-2]]);

  act(() => useBroadcastStore.getState().setIsFailCameraRender(true));
  expect([notices.at(-1), useBroadcastStore.getState().isFailCameraRender]).toEqual(['BROADCST_PROBLEM', false]);
  unmount();
});
