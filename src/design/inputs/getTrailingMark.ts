import type { InputBoxProps } from './InputBox';

interface InputState
  extends Pick<
    InputBoxProps,
    'isTimebox' | 'noShowIcon' | 'inputType' | 'secureText' | 'alwayShowDeleteIcon' | 'fixedValue' | 'value'
  > {
  isFocused: boolean;
}

type TrailingMark = 'time' | 'error' | 'success' | 'eye' | 'clear' | 'hiddenClear' | 'none';

/** What an input box shows at its right end. A hidden clear button keeps its place and still clears. */
export function getTrailingMark({
  isTimebox,
  noShowIcon,
  inputType,
  isFocused,
  secureText,
  alwayShowDeleteIcon,
  fixedValue = '',
  value = '',
}: InputState): TrailingMark {
  if (isTimebox) return 'time';
  if (noShowIcon) return 'none';
  if (inputType === 'error' && !isFocused) return 'error';
  if (inputType === 'success' && !isFocused) return 'success';
  if (secureText && isFocused) return 'eye';
  if (alwayShowDeleteIcon) return 'clear';
  if (!isFocused) return 'none';
  return value !== fixedValue ? 'clear' : 'hiddenClear';
}
