import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import { emptyField, useForm } from '@/hooks/useForm';
import { emailRegEx } from './hooks/emailRules';
import { useOneTimeCode } from './hooks/useOneTimeCode';

const CODE_LENGTH = 6;

interface EmailProofOptions {
  /** What the address is wanted for: a new account, or the member's own. */
  type: 'sign-up' | 'change';
  /** Why a well written address can't be taken. */
  findFault?: (email: string) => string | undefined;
  onProven: (email: string) => unknown;
}

/** An address, and the code sent to it that proves it. `EmailProofFields` draws both, above the caller's way on. */
export function useEmailProof({ type, findFault, onProven }: EmailProofOptions) {
  const { t } = useTranslation();
  const fields = useForm({ email: emptyField, otp: emptyField });
  const { form, onChange, onReset } = fields;
  const { timeLeft, timeDisplay, ...code } = useOneTimeCode(type, fields);
  /** A code has been sent to the address. */
  const [isCorrectEmail, setIsCorrectEmail] = useState(false);
  const codeInput = useRef<TextInput>(null);

  const email = form.email.value;
  const fault = findFault?.(email);
  const isDisableVerifyButton = !email || !form.email.isValidate || fault !== undefined;
  const refuseEmail = (errorMessage: string) => onChange({ name: 'email', inputType: 'error', errorMessage });
  const accept = (name: 'email' | 'otp') => onChange({ name, inputType: 'default', errorMessage: '' });

  const onSent = () => {
    accept('email');
    if (type === 'change' && isCorrectEmail) onReset('otp');
    else accept('otp');
    setIsCorrectEmail(true);
    codeInput.current?.focus();
  };

  const onNotSent = (message: string) => {
    setIsCorrectEmail(false);
    refuseEmail(message);
  };

  return {
    form,
    codeInput,
    isCorrectEmail,
    timeDisplay,
    onReset,
    refuseEmail,
    forgetCode() {
      code.forgetCode();
      setIsCorrectEmail(false);
    },
    isDisableVerifyButton,
    isDisableNextButton: isDisableVerifyButton || form.otp.value.length < CODE_LENGTH,
    onEmailChange: (value: string) => onChange({ name: 'email', value }),
    onOtpChange: (value: string) => onChange({ name: 'otp', value }),
    onEmailEndEditing() {
      const error = fault ?? (emailRegEx.test(email) ? undefined : t('membership.emailValid'));
      onChange({ name: 'email', isValidate: error === undefined });
      if (error === undefined) accept('email');
      else refuseEmail(error);
    },
    async onVerifyEmailSubmit() {
      if (emailRegEx.test(email)) await code.sendCode(email, onSent, onNotSent);
      else onChange({ name: 'email', errorMessage: t('membership.emailValid') });
    },
    async onVerifyOtpSubmit() {
      if (timeLeft > 0 || code.isProven(email)) await code.checkCode(email, onProven);
      else code.refuseCode(t('membership.otpExpired'));
    },
  };
}
