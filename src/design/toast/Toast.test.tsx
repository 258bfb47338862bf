import { act, render, screen } from '@testing-library/react';
import { Toast } from './Toast';
import { ToastEventEmitter } from './ToastEventEmitter';

it('keeps a toast without automatic closing until it is removed by its id', () => {
  jest.useFakeTimers();
  render(<Toast />);
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  const remove = () => act(() => ToastEventEmitter.remove(id));
  let id = '';
  act(() => {
    id = ToastEventEmitter.add({ message: 'Offline', isAutoClose: false });
  });

  pass(60_000);
  remove();
  pass(100);
  remove();
  pass(149);
  expect(screen.getByRole('status').textContent).toBe('Offline');
  pass(1);
  expect(screen.queryByRole('status')).toBeNull();
});
