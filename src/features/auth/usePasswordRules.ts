import { useTranslation } from 'react-i18next';
import type { HelperTextItem } from '@/components/fields/HelperTextList';
import { checkPassword } from './hooks/passwordRules';

/** The rules for a new password as they stand while it is typed, and the lines that tell them under its field. */
export function usePasswordRules(
  password: string,
  email = '',
  emailText: 'membership.pwError3' | 'membership.pwError3ChannelIdNickname' = 'membership.pwError3',
) {
  const { t } = useTranslation();
  const rules = checkPassword(password, email);
  const toLine = (text: string, isMet: boolean): HelperTextItem => ({
    text,
    isStatus: true,
    status: !password ? 'enabled' : isMet ? 'success' : 'error',
  });
  return {
    ...rules,
    isAllowed:
      rules.isValidLengthAndCharacter && !rules.hasIdenticalOrConsecutiveCharacters && rules.isEmailExcluded,
    lines: [
      toLine(t('membership.pwError1'), rules.isValidLengthAndCharacter),
      toLine(t('membership.pwError2'), !rules.hasIdenticalOrConsecutiveCharacters),
      toLine(t(emailText), rules.isEmailExcluded),
    ],
  };
}
