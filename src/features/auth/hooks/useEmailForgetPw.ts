import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import { emptyField, useForm } from '@/hooks/useForm';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { useAuthStore } from '../state/useAuthStore';
import { useVerificationUnAuthSendMutation } from './authQueries';
import { emailRegEx } from './emailRules';

/** The first step to a new password: the address to which the code goes. */
export function useEmailForgetPw() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { form, onChange } = useForm({ email: emptyField });
  const { mutateAsync: sendCode } = useVerificationUnAuthSendMutation();
  const oneAtATime = useOneAtATime();
  const { value: email, errorMessage } = form.email;

  const tell = (text: string) =>
    onChange({ name: 'email', errorMessage: text, inputType: text ? 'error' : 'default' });

  /** Somebody else's address, with which a member has tried to go on. */
  const refused = useRef('');

  const findFault = () => {
    if (!emailRegEx.test(email)) return t('membership.emailValid');
    return email === refused.current ? t('membership.notSameCurrentEmailErrorText') : '';
  };

  const onSent = () => {
    if (!navigation.isFocused()) return;
    useAuthStore.getState().setAuthStore('email', email);
    navigation.navigate(DirectRoutes.OTP_FORGETPW);
  };

  return {
    field: form.email,
    onEmailChange: (value: string) => onChange({ name: 'email', value }),
    onReset: () => onChange({ name: 'email', value: '' }),
    /** A phone's return key is a press and then the field's end, which must leave what the press has told. */
    onEmailEndEditing: () => tell(findFault()),
    isDisableNextButton: errorMessage !== '' || !emailRegEx.test(email),
    checkEmail: () =>
      oneAtATime(async () => {
        const { userInfo } = useUserStore.getState();
        if (userInfo && userInfo.email !== email) refused.current = email;
        const fault = findFault();
        if (fault) return tell(fault);
        await sendCode({ params: { email }, type: 'reset-password' }).then(onSent, (failure: ApiFailure) =>
          tell(toFailureText(failure)),
        );
      }),
  };
}
