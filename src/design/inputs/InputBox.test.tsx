import { fireEvent, render, screen } from '@testing-library/react';
import type { TextInputProps } from 'react-native';
import { InputBox } from './InputBox';

/** Shows the box with a text, puts the cursor into it and presses the clear button. */
function clear(props: TextInputProps & { onClear?: () => void }) {
  render(<InputBox defaultValue="text" {...props} />);
  const input = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.focus(input);
  fireEvent.click(screen.getByRole('button', { name: 'Clear' }));
  return input.value;
}

test('the clear button empties the input and reports the empty text, not a change event', () => {
  const onChangeText = jest.fn();
  const onChange = jest.fn();
  expect(clear({ onChangeText, onChange })).toBe('');
  expect(onChangeText.mock.calls).toEqual([['']]);
  expect(onChange).not.toHaveBeenCalled();
});

test('a caller that clears by itself is left to do so', () => {
  const onClear = jest.fn();
  expect(clear({ onClear })).toBe('text');
  expect(onClear).toHaveBeenCalledTimes(1);
});
