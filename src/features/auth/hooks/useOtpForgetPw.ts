import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import { useCountDown } from '@/hooks/useCountDown';
import { emptyField, useForm } from '@/hooks/useForm';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useScreenFocus } from '@/hooks/useScreenFocus';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthStore } from '../state/useAuthStore';
import { useVerificationCheckMutation, useVerificationUnAuthSendMutation } from './authQueries';

const type = 'reset-password';

/** The second step to a new password: the code. The step before has just sent one. */
export function useOtpForgetPw() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { form, onChange, onReset } = useForm({ otp: emptyField });
  const { timeLeft, timeDisplay, start, clear, onResend: closeGate, isAllowRequestOtpAfter30s } = useCountDown();
  const { mutateAsync: sendCode } = useVerificationUnAuthSendMutation();
  const { mutateAsync: checkCode } = useVerificationCheckMutation();
  const oneAtATime = useOneAtATime();
  const email = useAuthStore((state) => state.email);
  const otp = form.otp.value;

  const tell = (errorMessage: string) => onChange({ name: 'otp', errorMessage, inputType: 'error' });
  const tellFailure = (failure: ApiFailure) => tell(toFailureText(failure));

  useEffect(() => {
    start();
    closeGate();
  }, [start, closeGate]);

  const expire = useEffectEvent(() => {
    if (otp) tell(t('membership.otpExpired'));
  });
  useEffect(() => {
    if (timeLeft === 0) expire();
  }, [timeLeft]);

  useScreenFocus({
    onBlur() {
      clear();
      onReset('otp');
    },
  });

  const onSent = () => {
    closeGate();
    if (!navigation.isFocused()) return;
    start();
    onReset('otp');
  };

  return {
    email,
    field: form.otp,
    timeDisplay,
    onOtpChange: (value: string) => onChange({ name: 'otp', value, errorMessage: '', inputType: 'default' }),
    onResend: () =>
      oneAtATime(async () => {
        if (!isAllowRequestOtpAfter30s) return tell(t('membership.requestOtpAfter30s'));
        await sendCode({ params: { email }, type }).then(onSent, tellFailure);
      }),
    checkOtp: () =>
      oneAtATime(async () => {
        const onChecked = () => {
          if (navigation.isFocused()) navigation.navigate(DirectRoutes.PW_FORGETPW);
        };
        await checkCode({ params: { email, code: otp }, type }).then(onChecked, tellFailure);
      }),
  };
}
