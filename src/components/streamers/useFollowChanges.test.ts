import { act, renderHook } from '@testing-library/react';
import { useFollowChanges } from './useFollowChanges';

it('gives up a change for good when the record changes', () => {
  const { result, rerender } = renderHook(({ isFollow }) => {
    const record = { channelId: 'ann', isFollow };
    const { isFollowed, change } = useFollowChanges([record]);
    return { shown: isFollowed(record), press: () => change(record, isFollowed(record), undefined) };
  }, { initialProps: { isFollow: false } });

  act(() => result.current.press());
  expect(result.current.shown).toBe(true);
  rerender({ isFollow: true });
  expect(result.current.shown).toBe(true);
  rerender({ isFollow: false });
  expect(result.current.shown).toBe(false);
});

it('a refusal takes back its own change alone', async () => {
  const { result } = renderHook(() => {
    const record = { channelId: 'ann', isFollow: false };
    const { isFollowed, change } = useFollowChanges([record]);
    return { shown: isFollowed(record), press: (request: unknown) => change(record, isFollowed(record), request) };
  });
  let refuse = () => {};
  const refused = new Promise((_resolve, reject) => (refuse = () => reject(new Error('refused'))));

  act(() => result.current.press(refused));
  act(() => result.current.press(Promise.resolve()));
  act(() => result.current.press(Promise.resolve()));
  await act(async () => refuse());
  expect(result.current.shown).toBe(true);
});
