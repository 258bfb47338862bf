import { act, renderHook } from '@testing-library/react';
import { useStampedPicture } from './useStampedPicture';

it('follows a new address, also after another one failed, and fetches anew when told', () => {
  jest.useFakeTimers({ now: new Date(2024, 5, 15, 9, 5, 7) });
  const { result, rerender } = renderHook(({ url, isRefreshing }) => useStampedPicture(url, isRefreshing), {
    initialProps: { url: 'https://kivo.test/a.png', isRefreshing: false },
  });
  expect(result.current.address).toBe('https://kivo.test/a.png?2024061509:05:07');

  act(() => result.current.onError());
  expect(result.current.address).toBeUndefined();

  jest.advanceTimersByTime(1000);
  rerender({ url: 'https://kivo.test/b.png', isRefreshing: true });
  expect(result.current.address).toBe('https://kivo.test/b.png?2024061509:05:08');
});

it('a card built anew finds the picture that it had, or the refreshed one, and after a while a new one', () => {
  jest.useFakeTimers({ now: new Date(2025, 0, 1, 12) });
  const show = (isRefreshing = false) =>
    renderHook(() => useStampedPicture('https://kivo.test/a.png', isRefreshing)).result.current.address;
  const first = show();
  jest.advanceTimersByTime(60_000);
  expect(show()).toBe(first);
  const refreshed = show(true);
  expect(refreshed).not.toBe(first);
  jest.advanceTimersByTime(60_000);
  expect(show()).toBe(refreshed);
  jest.advanceTimersByTime(240_000);
  expect(show()).not.toBe(refreshed);
});

it('a card that was left fetches its own picture anew, and leaves alone those that are shown later', () => {
  jest.useFakeTimers({ now: new Date(2025, 0, 2, 12) });
  const show = (isFar: boolean) =>
    renderHook((props) => useStampedPicture('https://kivo.test/a.png', false, props.isFar), { initialProps: { isFar } });
  const { result, rerender } = show(false);
  const first = result.current.address;
  jest.advanceTimersByTime(1000);
  rerender({ isFar: true });
  expect(result.current.address).not.toBe(first);
  expect(show(true).result.current.address).toBe(first);
});
