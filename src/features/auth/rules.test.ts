import { findNameError } from './channelRules';
import { findBirthError, isBirthTyped } from './hooks/birthRules';
import { isSessionOver, toNextStep } from './hooks/signUpSession';
import { maskEmail } from './maskEmail';
import { checkPassword } from './hooks/passwordRules';

it.each<[password: string, isRight: boolean, hasRun: boolean, isEmailExcluded: boolean]>([
  ['Fedcba1!', true, false, true],
  ['Abcdef1!', true, true, true],
  ['Aabbaaa1?', true, true, true],
  ['Short1!', false, false, true],
  [`${'Ab1!'.repeat(7)}Ab`, true, false, true],
  [`${'Ab1!'.repeat(7)}Ab1`, false, false, true],
  ['Letters and 1', false, false, true],
  ['My ann.lee 1!', true, false, false],
  ['My Ann.Lee 1!', true, false, true],
])('password %s', (password, isValidLengthAndCharacter, hasIdenticalOrConsecutiveCharacters, isEmailExcluded) => {
  expect(checkPassword(password, 'ann.lee@kivo.test')).toEqual({
    isValidLengthAndCharacter,
    hasIdenticalOrConsecutiveCharacters,
    isEmailExcluded,
  });
  expect(checkPassword(password, '@kivo.test').isEmailExcluded).toBe(true);
});

it.each([
  ['channel', 'Ab12', undefined],
  ['channel', 'ab1', 'membership.channelLengthError'],
  ['channel', '', 'membership.channelLengthError'],
  ['channel', 'abc_1', 'membership.channelCharacterError'],
  ['nickname', '가', 'membership.nicknameLengthError'],
  ['nickname', '가나_1', undefined],
  ['nickname', 'สวัสดี1', undefined],
  ['nickname', 'ア漢ㄱ-', undefined],
  ['nickname', 'an n', 'accountmanagement.nicknameCharacterError'],
  ['nickname', 'ann ', undefined],
  ['nickname', 'a ', 'membership.nicknameLengthError'],
  ['nickname', '😀', 'accountmanagement.nicknameCharacterError'],
] as const)('%s name "%s"', (kind, text, error) => {
  expect(findNameError(kind, text)).toBe(error);
});

const invalid = 'membership.invalidBirthText';
const disallowed = 'membership.disallowedBirthText';

it.each<[birth: string, error: string | undefined, isTyped: boolean]>([
  ['--', undefined, false],
  ['2000--', undefined, false],
  ['2000-2-', undefined, false],
  ['200--', invalid, false],
  ['2000-00-', invalid, false],
  ['2010-3-14', undefined, true],
  ['2010-03-15', disallowed, false],
  ['2010-02-30', invalid, true],
  ['2012-02-30', disallowed, false],
])('born %s, on 14 March 2026', (text, error, isTyped) => {
  const [year = '', month = '', day = ''] = text.split('-');
  const now = new Date(2026, 2, 14, 0, 0, 1).getTime();
  expect(findBirthError({ year, month, day }, now)).toBe(error);
  expect(isBirthTyped({ year, month, day }, now)).toBe(isTyped);
});

it.each([
  ['a@kivo.test', 'a@kivo.test'],
  ['ann@kivo.test', 'a**@kivo.test'],
  ['anna@kivo.test', 'ann*@kivo.test'],
  ['annlee@kivo.test', 'ann***@kivo.test'],
  ['@kivo.test', 'This email is signed up to cover up your email.'],
  [undefined, 'This email is signed up to cover up your email.'],
])('the address %s is shown as %s', (email, shown) => {
  expect(maskEmail(email)).toBe(shown);
});

it('leads a new member of a provider past what the provider has answered', () => {
  const road = (isSns: boolean, hasEmailFromSns: boolean) =>
    (['birthday', 'email', 'password'] as const).map((step) => toNextStep(step, { isSns, hasEmailFromSns }));
  expect(road(false, false)).toEqual(['email-signup', 'pw-signup', 'channel-signup']);
  expect(road(true, false).slice(0, 2)).toEqual(['email-signup', 'channel-signup']);
  expect(road(true, true)[0]).toBe('channel-signup');
});

it('ends the session of a sign-up after twenty minutes', () => {
  const minutes = 60_000;
  expect([null, 1].map((start) => isSessionOver(start, 20 * minutes))).toEqual([false, false]);
  expect(isSessionOver(0, 20 * minutes)).toBe(true);
});
