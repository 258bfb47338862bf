import { Modal } from 'react-native';
import type { ReactTestRenderer } from 'react-test-renderer';
import { act, create } from 'react-test-renderer';
import { IsIos } from '@/platform/system';
import { AlertWindow } from './AlertWindow';

it('tries a window anew that an iPhone has dropped, until it shows', async () => {
  jest.useFakeTimers();
  let alert!: ReactTestRenderer;
  await act(async () => void (alert = create(<AlertWindow />)));
  const getWindow = () => alert.root.findByType(Modal);
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  const first = getWindow();
  await pass();
  const later = getWindow();
  expect(later !== first).toBe(IsIos);
  act(() => {
    later.props.onShow();
    // A busy phone may draw nothing between this event and the next try.
    jest.advanceTimersByTime(1000);
  });
  expect(getWindow()).toBe(later);
});
