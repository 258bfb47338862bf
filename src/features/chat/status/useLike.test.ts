import { act, renderHook } from '@testing-library/react';
import { useLike } from './useLike';

const accept = () => Promise.resolve(true);

function setUp(onClickLike = accept) {
  const { result, rerender } = renderHook(useLike, { initialProps: { isLike: false, likeCnt: 10, onClickLike } });
  const tell = (isLike: boolean, likeCnt = 10) => rerender({ isLike, likeCnt, onClickLike });
  const press = (times = 1) =>
    act(() => Promise.all(Array.from({ length: times }, () => result.current.press())));
  const shown = () => [result.current.isLiked, result.current.likeCount];
  return { tell, press, shown };
}

it('shows a like at once, and the number of the server when it changes', async () => {
  const { tell, press, shown } = setUp();
  await press();
  expect(shown()).toEqual([true, 11]);
  tell(true);
  expect(shown()).toEqual([true, 11]);
  tell(true, 12);
  expect(shown()).toEqual([true, 12]);
});

it('takes a refused like back together with its count', async () => {
  const { tell, press, shown } = setUp();
  await press();
  tell(true);
  tell(false);
  expect(shown()).toEqual([false, 10]);

  await press();
  tell(true);
  await press();
  tell(false);
  expect(shown()).toEqual([false, 10]);
  tell(true);
  expect(shown()).toEqual([true, 11]);
});

it('counts nothing for a like that was there before', () => {
  const { tell, shown } = setUp();
  tell(true);
  expect(shown()).toEqual([true, 10]);
});

it('passes over a press that the caller declines, and one while another is pending', async () => {
  const declined = setUp(() => Promise.resolve(false));
  await declined.press();
  expect(declined.shown()).toEqual([false, 10]);

  const { press, shown } = setUp();
  await press(2);
  expect(shown()).toEqual([true, 11]);
});
