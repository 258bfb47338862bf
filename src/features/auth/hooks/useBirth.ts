import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { HelperTextItem } from '@/components/fields/HelperTextList';
import type { BirthPart } from '@/components/fields/toBirthDigits';
import { keyboard } from '@/platform/keyboard';
import type { Birth } from './birthRules';
import { findBirthError, isBirthTyped } from './birthRules';

/** The first step of a sign-up. The line of an error stays while the member types. */
export function useBirth(initialBirth: Birth = { year: '', month: '', day: '' }) {
  const { t } = useTranslation();
  const [birth, setBirth] = useState(initialBirth);
  const [isTermsAccepted, setIsTermsAccepted] = useState(false);
  const [error, setError] = useState('');
  const isTyped = isBirthTyped(birth, Date.now());

  useEffect(() => {
    if (birth.month.length === 2 && birth.day.length === 2 && isBirthTyped(birth, Date.now())) keyboard.dismiss();
  }, [birth]);

  const textListError: HelperTextItem[] = [{ text: t('membership.helperBirthText'), status: 'enabled' }];
  if (error) textListError.push({ text: error, status: 'error' });

  return {
    birth,
    handleChangeBirthData: (part: BirthPart, text: string) => setBirth((latest) => ({ ...latest, [part]: text })),
    isTermsAccepted,
    setIsTermsAccepted,
    isDisableNextButton: !isTermsAccepted || !isTyped || findBirthError(birth, Date.now()) !== undefined,
    textListError,
    onFocusOut() {
      const key = findBirthError(birth, Date.now());
      setError(key ? t(key) : '');
    },
    onExpireSignupSession: setError,
  };
}
