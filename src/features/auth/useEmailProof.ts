import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import { useCountDown } from '@/hooks/useCountDown';
import { emptyField, useForm } from '@/hooks/useForm';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import {
  useVerificationAuthSendMutation,
  useVerificationCheckMutation,
  useVerificationUnAuthSendMutation,
} from './hooks/authQueries';
import { emailRegEx } from './hooks/emailRules';

const CODE_LENGTH = 6;

interface EmailProofOptions {
  /** What the address is wanted for: a new account, or the member's own. */
  type: 'sign-up' | 'change';
  /** Why a well written address can't be taken. */
  findFault?: (email: string) => string | undefined;
  /** Gets the address that was checked, whatever stands in the field by now. */
  onProven: (email: string) => unknown;
}

/** An address, and the code sent to it that proves it. `EmailProofFields` draws both, above the caller's way on. */
export function useEmailProof({ type, findFault, onProven }: EmailProofOptions) {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { form, onChange, onReset } = useForm({ email: emptyField, otp: emptyField });
  /** A code has been sent to the address. */
  const [isCorrectEmail, setIsCorrectEmail] = useState(false);
  const { timeLeft, timeDisplay, start, clear, onResend, isAllowRequestOtpAfter30s } = useCountDown();
  const { mutateAsync: sendToMember } = useVerificationAuthSendMutation();
  const { mutateAsync: sendToGuest } = useVerificationUnAuthSendMutation();
  const { mutateAsync: checkCode } = useVerificationCheckMutation();
  const oneAtATime = useOneAtATime();
  const codeInput = useRef<TextInput>(null);
  /** The server has accepted the code of this address, which serves once. */
  const proven = useRef<string>(undefined);

  const email = form.email.value;
  const fault = findFault?.(email);
  const isDisableVerifyButton = !email || !form.email.isValidate || fault !== undefined;
  const sendCode = type === 'change' ? sendToMember : sendToGuest;
  const refuse = (name: 'email' | 'otp', errorMessage: string) => onChange({ name, inputType: 'error', errorMessage });
  const accept = (name: 'email' | 'otp') => onChange({ name, inputType: 'default', errorMessage: '' });

  const onSent = () => {
    proven.current = undefined;
    onResend();
    if (!navigation.isFocused()) return;
    start();
    accept('email');
    if (type === 'change' && isCorrectEmail) onReset('otp');
    else accept('otp');
    setIsCorrectEmail(true);
    codeInput.current?.focus();
  };

  const onNotSent = (failure: ApiFailure) => {
    setIsCorrectEmail(false);
    refuse('email', toFailureText(failure));
  };

  return {
    form,
    codeInput,
    isCorrectEmail,
    timeDisplay,
    onReset,
    refuseEmail: (message: string) => refuse('email', message),
    /** As if no code had been sent. */
    forgetCode() {
      clear();
      proven.current = undefined;
      setIsCorrectEmail(false);
      onReset('otp');
    },
    isDisableVerifyButton,
    isDisableNextButton: isDisableVerifyButton || form.otp.value.length < CODE_LENGTH,
    onEmailChange: (value: string) => onChange({ name: 'email', value }),
    onOtpChange: (value: string) => onChange({ name: 'otp', value }),
    onEmailEndEditing() {
      const error = fault ?? (emailRegEx.test(email) ? undefined : t('membership.emailValid'));
      onChange({ name: 'email', isValidate: error === undefined });
      if (error === undefined) accept('email');
      else refuse('email', error);
    },
    onVerifyEmailSubmit: () =>
      oneAtATime(async () => {
        if (!emailRegEx.test(email)) onChange({ name: 'email', errorMessage: t('membership.emailValid') });
        else if (!isAllowRequestOtpAfter30s) refuse('otp', t('membership.requestOtpAfter30s'));
        else await sendCode({ params: { email }, type }).then(onSent, onNotSent);
      }),
    onVerifyOtpSubmit: () =>
      oneAtATime(async () => {
        if (proven.current === email) return onProven(email);
        if (timeLeft === 0) return refuse('otp', t('membership.otpExpired'));
        await checkCode({ params: { email, code: form.otp.value }, type }).then(
          () => {
            proven.current = email;
            return navigation.isFocused() ? onProven(email) : undefined;
          },
          (failure: ApiFailure) => refuse('otp', toFailureText(failure)),
        );
      }),
  };
}
