import { act, render, screen } from '@testing-library/react';
import { Toast } from './Toast';
import { ToastEventEmitter } from './ToastEventEmitter';

jest.useFakeTimers();

function add(message: string, isAutoClose?: boolean) {
  let id = '';
  act(() => {
    id = ToastEventEmitter.add({ message, isAutoClose });
  });
  return id;
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const remove = (id: string) => act(() => ToastEventEmitter.remove(id));
const shown = () => screen.queryAllByRole('status').map(({ textContent }) => textContent);

beforeEach(() => {
  render(<Toast />);
});

it('hides a toast after two seconds and takes it away when it has faded', () => {
  add('Saved');
  pass(2149);
  expect(shown()).toEqual(['Saved']);
  pass(1);
  expect(shown()).toEqual([]);
});

it('keeps ten toasts with the newest last', () => {
  for (let number = 1; number <= 11; number++) add(`${number}`);
  expect(shown()).toEqual(['2', '3', '4', '5', '6', '7', '8', '9', '10', '11']);
});

it('keeps a toast without automatic closing until it is removed by its id', () => {
  const id = add('Offline', false);
  pass(60_000);
  expect(shown()).toEqual(['Offline']);
  remove(id);
  pass(100);
  remove(id);
  pass(149);
  expect(shown()).toEqual(['Offline']);
  pass(1);
  expect(shown()).toEqual([]);
});
