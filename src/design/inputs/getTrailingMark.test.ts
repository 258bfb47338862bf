import { getTrailingMark } from './getTrailingMark';

type State = Partial<Parameters<typeof getTrailingMark>[0]>;

test.each<[string, State, State, ReturnType<typeof getTrailingMark>]>([
  ['the time left wins over everything', { isTimebox: true }, { inputType: 'error', noShowIcon: true }, 'time'],
  ['marks can be switched off', { noShowIcon: true }, { inputType: 'error', alwayShowDeleteIcon: true }, 'none'],
  ['an error shows at rest', { inputType: 'error' }, { alwayShowDeleteIcon: true, secureText: true }, 'error'],
  ['an error gives way while typing', { inputType: 'error', isFocused: true }, { value: 'a' }, 'clear'],
  ['success shows at rest', { inputType: 'success' }, { alwayShowDeleteIcon: true }, 'success'],
  ['a password has an eye while typing', { secureText: true, isFocused: true }, { alwayShowDeleteIcon: true }, 'eye'],
  ['a password shows nothing at rest', { secureText: true }, { value: 'a' }, 'none'],
  ['the clear button can stay', { alwayShowDeleteIcon: true }, { value: '' }, 'clear'],
  ['nothing at rest', {}, { value: 'a' }, 'none'],
  ['nothing to clear in an empty input', { isFocused: true }, {}, 'hiddenClear'],
  ['nothing to clear but the fixed start', { isFocused: true, fixedValue: '@' }, { value: '@' }, 'hiddenClear'],
  ['something after the fixed start', { isFocused: true, fixedValue: '@' }, { value: '@a' }, 'clear'],
])('%s', (_name, cause, beside, mark) => {
  expect(getTrailingMark({ isFocused: false, ...beside, ...cause })).toBe(mark);
});
