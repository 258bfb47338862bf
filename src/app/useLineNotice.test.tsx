import { act, render, screen } from '@testing-library/react';
import { Loading } from '@/design/Loading';
import { Toast } from '@/design/toast/Toast';
import { announceLostWrite } from '@/stores/lostWrites';
import { useWaitingWrites } from '@/stores/useWaitingWrites';
import { useLineNotice } from './useLineNotice';

function Notices({ isCovered = false }) {
  useLineNotice();
  return isCovered && <Loading type="full" />;
}

it('shows one notice for all that is lost or waits, also for what keeps the window covered for long', () => {
  jest.useFakeTimers();
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  const lose = () => act(announceLostWrite);
  const getNotices = () => screen.queryAllByRole('status').length;
  render(<Toast />);
  const { rerender } = render(<Notices />);
  lose();
  pass(500);
  lose();
  pass(150);
  expect(getNotices()).toBe(1);
  pass(2000);
  expect(getNotices()).toBe(0);

  rerender(<Notices isCovered />);
  pass(4900);
  expect(getNotices()).toBe(0);
  pass(60_000);
  expect(getNotices()).toBe(1);
  lose();
  rerender(<Notices />);
  pass(150);
  expect(getNotices()).toBe(1);
  pass(2000);
  expect(getNotices()).toBe(0);

  act(() => useWaitingWrites.setState({ count: 1 }));
  lose();
  expect(getNotices()).toBe(1);
});
