import { act, renderHook } from '@testing-library/react';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { useStartCountdown } from './useStartCountdown';

type Countdown = ReturnType<typeof renderHook<ReturnType<typeof useStartCountdown>, unknown>>;

it.each<[string, (countdown: Countdown) => void, number]>([
  ['runs to its end', () => undefined, 1],
  ['is cancelled', ({ result }) => result.current.cancel(), 0],
  ['is left with the studio still sliding away', () => useBroadcastStore.getState().setStartCount(0), 0],
  ['loses its caller', ({ unmount }) => unmount(), 0],
])('starts the stream after three seconds, unless the count ends: it %s', (_how, end, starts) => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const countdown = renderHook(() => useStartCountdown());
  act(() => countdown.result.current.count(onEnd));
  act(() => jest.advanceTimersByTime(2900));
  expect([useBroadcastStore.getState().startCount, onEnd.mock.calls.length]).toEqual([1, 0]);
  act(() => end(countdown));
  act(() => jest.advanceTimersByTime(9000));
  expect([useBroadcastStore.getState().startCount, onEnd.mock.calls.length]).toEqual([0, starts]);
  jest.useRealTimers();
});
