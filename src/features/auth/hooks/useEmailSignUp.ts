import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import { useCountDown } from '@/hooks/useCountDown';
import { emptyField, useForm } from '@/hooks/useForm';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useScreenFocus } from '@/hooks/useScreenFocus';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useVerificationCheckMutation, useVerificationUnAuthSendMutation } from './authQueries';
import { emailRegEx } from './emailRules';
import { useSignupNavigate } from './useSignupNavigate';

/** The step that proves the address of a new member by a code. */
export function useEmailSignUp() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { form, onChange, onReset } = useForm({ email: emptyField, otp: emptyField });
  /** A code has been sent to the address. */
  const [isCorrectEmail, setIsCorrectEmail] = useState(false);
  const { onExpireSignupSession, onNextStep } = useSignupNavigate();
  const { timeLeft, timeDisplay, start, clear, onResend, isAllowRequestOtpAfter30s } = useCountDown();
  const { mutateAsync: sendCode } = useVerificationUnAuthSendMutation();
  const { mutateAsync: checkCode } = useVerificationCheckMutation();
  const oneAtATime = useOneAtATime();
  const inputRef = useRef<TextInput>(null);

  useScreenFocus({
    onBlur() {
      clear();
      setIsCorrectEmail(false);
      onReset('otp');
    },
  });

  const email = form.email.value;
  const refuse = (name: 'email' | 'otp', errorMessage: string) => onChange({ name, inputType: 'error', errorMessage });
  const accept = (name: 'email' | 'otp') => onChange({ name, inputType: 'default', errorMessage: '' });

  const onSent = () => {
    onResend();
    if (!navigation.isFocused()) return;
    start();
    setIsCorrectEmail(true);
    accept('email');
    accept('otp');
    inputRef.current?.focus();
  };

  const onNotSent = (failure: ApiFailure) => {
    setIsCorrectEmail(false);
    refuse('email', toFailureText(failure));
  };

  /** The address that was checked goes on, whatever stands in the field by now. */
  const onChecked = () => {
    if (navigation.isFocused()) onNextStep('email', email, (message) => refuse('email', message));
  };

  return {
    form,
    inputRef,
    isCorrectEmail,
    timeDisplay,
    onReset,
    onEmailChange: (value: string) => onChange({ name: 'email', value }),
    onOtpChange: (value: string) => onChange({ name: 'otp', value }),
    onEmailEndEditing() {
      const isValidate = emailRegEx.test(email);
      onChange({ name: 'email', isValidate });
      if (isValidate) accept('email');
      else refuse('email', t('membership.emailValid'));
    },
    onVerifyEmailSubmit: () =>
      oneAtATime(async () => {
        if (onExpireSignupSession((message) => refuse('email', message))) return;
        if (!emailRegEx.test(email)) onChange({ name: 'email', errorMessage: t('membership.emailValid') });
        else if (!isAllowRequestOtpAfter30s) refuse('otp', t('membership.requestOtpAfter30s'));
        else await sendCode({ params: { email }, type: 'sign-up' }).then(onSent, onNotSent);
      }),
    onVerifyOtpSubmit: () =>
      oneAtATime(async () => {
        if (timeLeft === 0) return refuse('otp', t('membership.otpExpired'));
        await checkCode({ params: { email, code: form.otp.value }, type: 'sign-up' }).then(
          onChecked,
          (failure: ApiFailure) => refuse('otp', toFailureText(failure)),
        );
      }),
  };
}
