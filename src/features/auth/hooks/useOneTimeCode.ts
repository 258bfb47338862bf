import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { VerificationType } from '@/api/endpoints/Verification';
import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import { useCountDown } from '@/hooks/useCountDown';
import type { useForm } from '@/hooks/useForm';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import {
  useVerificationAuthSendMutation,
  useVerificationCheckMutation,
  useVerificationUnAuthSendMutation,
} from './authQueries';

/** The code that proves an address: it is sent there, holds for a while, and is typed into the form's field "otp". */
export function useOneTimeCode(
  type: VerificationType,
  { form, onChange, onReset }: ReturnType<typeof useForm<'otp'>>,
) {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { timeLeft, timeDisplay, start, clear, onResend: closeGate, isAllowRequestOtpAfter30s } = useCountDown();
  const { mutateAsync: sendToMember } = useVerificationAuthSendMutation();
  const { mutateAsync: sendToGuest } = useVerificationUnAuthSendMutation();
  const { mutateAsync: check } = useVerificationCheckMutation();
  const oneAtATime = useOneAtATime();
  /** The address whose code the server has accepted. It would refuse a second check, since a code serves once. */
  const proven = useRef<string>(undefined);

  const send = type === 'change' ? sendToMember : sendToGuest;
  const refuseCode = (errorMessage: string) => onChange({ name: 'otp', inputType: 'error', errorMessage });

  return {
    timeLeft,
    timeDisplay,
    refuseCode,
    /** Starts the time of a code that an earlier screen has had sent. */
    startTime() {
      start();
      closeGate();
    },
    /** Begins anew, as if no code had been sent. */
    forgetCode() {
      clear();
      proven.current = undefined;
      onReset('otp');
    },
    sendCode: (email: string, onSent: () => void, onNotSent: (message: string) => void) =>
      oneAtATime(async () => {
        if (!isAllowRequestOtpAfter30s) return refuseCode(t('membership.requestOtpAfter30s'));
        await send({ params: { email }, type }).then(
          () => {
            proven.current = undefined;
            closeGate();
            if (!navigation.isFocused()) return;
            start();
            onSent();
          },
          (failure: ApiFailure) => onNotSent(toFailureText(failure)),
        );
      }),
    isProven: (email: string) => proven.current === email,
    /** `onProven` gets the address that was checked, whatever stands in its field by now. */
    checkCode: (email: string, onProven: (email: string) => unknown) =>
      oneAtATime(async () => {
        if (proven.current === email) return onProven(email);
        await check({ params: { email, code: form.otp.value }, type }).then(
          () => {
            proven.current = email;
            return navigation.isFocused() ? onProven(email) : undefined;
          },
          (failure: ApiFailure) => refuseCode(toFailureText(failure)),
        );
      }),
  };
}
