import { act, renderHook } from '@testing-library/react';
import { useFollowChanges } from './useFollowChanges';

it('gives up a change for good when the record changes', () => {
  const { result, rerender } = renderHook(({ isFollow }) => {
    const record = { channelId: 'ann', isFollow };
    const { isFollowed, press } = useFollowChanges([record]);
    return { shown: isFollowed(record), press: () => press(record, isFollowed(record), () => undefined) };
  }, { initialProps: { isFollow: false } });

  act(() => result.current.press());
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

it('a refusal takes back its own change alone', async () => {
  const { result } = renderHook(() => {
    const record = { channelId: 'ann', isFollow: false };
    const { isFollowed, press } = useFollowChanges([record]);
    return { shown: isFollowed(record), press: (request: unknown) => press(record, isFollowed(record), () => request) };
  });
  let refuse = () => {};
  const refused = new Promise((_resolve, reject) => (refuse = () => reject(new Error('refused'))));

  act(() => result.current.press(refused));
  act(() => result.current.press(Promise.resolve()));
  act(() => result.current.press(Promise.resolve()));
  await act(async () => refuse());
  expect(result.current.shown).toBe(true);
});
