import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { emptyField, useForm } from '@/hooks/useForm';
import { useMount } from '@/hooks/useMount';
import { useScreenFocus } from '@/hooks/useScreenFocus';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthStore } from '../state/useAuthStore';
import { useOneTimeCode } from './useOneTimeCode';

/** The second step to a new password: the code. The step before has just sent one. */
export function useOtpForgetPw() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const fields = useForm({ otp: emptyField });
  const { form, onChange, onReset } = fields;
  const { timeLeft, timeDisplay, refuseCode, ...code } = useOneTimeCode('reset-password', fields);
  const email = useAuthStore((state) => state.email);

  useMount(code.startTime);
  useScreenFocus({ onBlur: code.forgetCode });

  const expire = useEffectEvent(() => {
    if (form.otp.value) refuseCode(t('membership.otpExpired'));
  });
  useEffect(() => {
    if (timeLeft === 0) expire();
  }, [timeLeft]);

  return {
    email,
    field: form.otp,
    timeDisplay,
    onOtpChange: (value: string) => onChange({ name: 'otp', value, errorMessage: '', inputType: 'default' }),
    onResend: () => code.sendCode(email, () => onReset('otp'), refuseCode),
    checkOtp: () => code.checkCode(email, () => navigation.navigate(DirectRoutes.PW_FORGETPW)),
  };
}
