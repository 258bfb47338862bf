import { act, renderHook } from '@testing-library/react';
import { useFollowChanges } from './useFollowChanges';

it('gives up a change for good when the record changes', async () => {
  const { result, rerender } = renderHook(({ isFollow }) => {
    const record = { channelId: 'ann', isFollow };
    const { isFollowed, press } = useFollowChanges([record]);
    return { shown: isFollowed(record), press: () => press(record, isFollowed(record), () => undefined) };
  }, { initialProps: { isFollow: false } });

  await act(async () => result.current.press());
  expect(result.current.shown).toBe(true);
  rerender({ isFollow: true });
  expect(result.current.shown).toBe(true);
  rerender({ isFollow: false });
  expect(result.current.shown).toBe(false);
});

it('ends a change with the first record that was asked for after its answer', async () => {
  const time = jest.spyOn(Date, 'now').mockReturnValue(100);
  const { result, rerender } = renderHook(({ askedAt }) => {
    const record = { channelId: 'ann', isFollow: true, askedAt };
    const { isFollowed, press } = useFollowChanges([record]);
    return { shown: isFollowed(record), press: () => press(record, isFollowed(record), async () => undefined) };
  }, { initialProps: { askedAt: 1 } });

  await act(async () => result.current.press());
  rerender({ askedAt: 99 });
  expect(result.current.shown).toBe(false);
  rerender({ askedAt: 101 });
  expect(result.current.shown).toBe(true);
  time.mockRestore();
});

it('takes a double click for one press, and a refusal back', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => {
    const record = { channelId: 'ann', isFollow: false };
    const { isFollowed, press } = useFollowChanges([record]);
    return { shown: isFollowed(record), press: (send: () => unknown) => press(record, isFollowed(record), send) };
  });
  const send = jest.fn(() => Promise.resolve());
  const press = () => act(async () => result.current.press(send));

  await press();
  await press();
  expect([result.current.shown, send.mock.calls.length]).toEqual([true, 1]);
  await act(() => jest.advanceTimersByTimeAsync(300));
  send.mockRejectedValue(new Error('refused'));
  await press();
  expect([result.current.shown, send.mock.calls.length]).toEqual([true, 2]);
  jest.useRealTimers();
});
