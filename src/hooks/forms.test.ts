import { act, renderHook } from '@testing-library/react';
import type { FieldState } from './useForm';
import { useForm } from './useForm';
import { useInput } from './useInput';
import { useSearchInput } from './useSearchInput';
import { tagSplit } from './useTagInput';

it('keeps what a change leaves out, and loses none of two changes', () => {
  const start: FieldState = { value: '', inputType: 'default', isValidate: true, editable: true, errorMessage: '' };
  const { result } = renderHook(() => useForm({ email: start, otp: start }));
  const { onChange } = result.current;

  act(() => {
    onChange({ name: 'email', value: 'ann@example.com' });
    onChange({ name: 'email', value: null, inputType: 'error', isValidate: false, errorMessage: 'Taken' });
    onChange({ name: 'otp', value: '123' });
  });
  const refused = { ...start, value: 'ann@example.com', inputType: 'error', isValidate: false, errorMessage: 'Taken' };
  expect(result.current.form).toEqual({ email: refused, otp: { ...start, value: '123' } });

  act(() => onChange({ name: 'email', value: '', errorMessage: '' }));
  expect(result.current.form.email).toMatchObject({ value: '', errorMessage: '', isValidate: false });

  act(() => result.current.onReset('email'));
  expect(result.current.form).toEqual({ email: start, otp: { ...start, value: '123' } });
});

it('lets the search follow once typing pauses, and not after a reset', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useInput('cats'));
  const type = (text: string) => act(() => result.current.onDebounceChange({ nativeEvent: { text } } as never));
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const texts = () => [result.current.inputValue, result.current.searchValue];

  type('d');
  wait(200);
  type('do');
  wait(299);
  expect(texts()).toEqual(['do', 'cats']);
  wait(1);
  expect(texts()).toEqual(['do', 'do']);

  type('dog');
  wait(100);
  act(() => result.current.onReset());
  wait(1000);
  expect(texts()).toEqual(['', 'cats']);
});

it('forgets a slow search that still waits when the input is reset', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useSearchInput('cats'));
  const type = (text: string) => act(() => result.current.onChange({ nativeEvent: { text } } as never));
  type('dogs');
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.currentSearch).toBe('dogs');
  type('birds');
  act(() => result.current.onReset());
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toMatchObject({ keyword: 'cats', currentSearch: 'cats' });
});

it.each<[text: string, marker: string, tags: string[] | undefined, tokens: string[], found: string[]]>([
  ['hi @ann, @@bob', '@', undefined, ['hi', ' ', '@ann,', ' ', '@', '@bob'], ['@ann,', '@', '@bob']],
  ['a@ann  @bob', '@', ['bob'], ['a', '@ann', ' ', ' ', '@bob'], ['@bob']],
  ['x^one', '^', undefined, ['x', '^one'], ['^one']],
  ['', '@', undefined, [], []],
])('cuts %j at %s', (text, marker, tags, tokens, found) => {
  const split = tagSplit(text, marker, tags);
  expect(split.map(({ value }) => value)).toEqual(tokens);
  expect(split.filter(({ isTag }) => isTag).map(({ value }) => value)).toEqual(found);
});
