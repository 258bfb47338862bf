import { act, renderHook } from '@testing-library/react';
import { appWindow, phone } from '@/platform/browser/phone';
import { useKeyboard } from './useKeyboard';

it('keeps the first height that it saw for what takes the place of the keyboard', () => {
  const { result } = renderHook(useKeyboard);
  const show = (keyboardHeight: number) =>
    act(() => {
      phone.setState({ keyboardHeight });
      appWindow.setState({ isKeyboardVisible: true });
    });
  const hide = () => act(() => appWindow.setState({ isKeyboardVisible: false }));

  show(0);
  expect(result.current).toEqual({ isKeyboardVisible: true, keyboardHeight: 0, fixKeyboardHeight: 0 });
  hide();
  show(300);
  hide();
  expect(result.current).toEqual({ isKeyboardVisible: false, keyboardHeight: 0, fixKeyboardHeight: 300 });
  show(350);
  expect(result.current).toEqual({ isKeyboardVisible: true, keyboardHeight: 350, fixKeyboardHeight: 300 });
});
