import { act, renderHook } from '@testing-library/react';
import { useCountDown } from './useCountDown';

beforeEach(() => jest.useFakeTimers());

it('counts by the clock, also through a time in which no timer rang', () => {
  const { result } = renderHook(() => useCountDown());
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  act(() => result.current.start());
  expect(result.current.timeDisplay).toBe('04:59');
  pass(1);
  expect(result.current.timeDisplay).toBe('04:58');

  jest.setSystemTime(Date.now() + 100_000);
  pass(1);
  expect(result.current.timeLeft).toBe(197);

  act(() => result.current.clear());
  pass(10);
  expect(result.current.timeLeft).toBe(197);
  act(() => result.current.start());
  pass(299);
  pass(1);
  expect(result.current.timeDisplay).toBe('00:00');
});

it('keeps the next code back for half a minute', () => {
  const { result } = renderHook(() => useCountDown());
  expect(result.current.isAllowRequestOtpAfter30s).toBe(true);
  act(() => result.current.onResend());
  act(() => jest.advanceTimersByTime(29_999));
  expect(result.current.isAllowRequestOtpAfter30s).toBe(false);
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.isAllowRequestOtpAfter30s).toBe(true);
});

it('begins anew, even if the last tick of the time before comes just then', () => {
  const { result } = renderHook(() => useCountDown(1));
  act(() => result.current.start());
  act(() => {
    result.current.start();
    jest.runOnlyPendingTimers();
  });
  expect(result.current.timeLeft).toBe(1);
});
