import { useTranslation } from 'react-i18next';
import { toFailureText } from '@/api/toFailureText';
import { useCheckNetwork } from '@/hooks/useCheckNetwork';
import { emptyField, useForm } from '@/hooks/useForm';
import { useLater } from '@/hooks/useLater';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { useSignInMutation } from './authQueries';
import { emailRegEx2 } from './emailRules';
import { useSuccessAuth } from './useSuccessAuth';

/** Presses closer together than this are one. */
const SUBMIT_DELAY = 300;

/** The sign-in with an e-mail address. An error stays under its field while the member types. */
export function useSignIn() {
  const { t } = useTranslation();
  const { form, onChange, onReset } = useForm({ email: emptyField, password: emptyField });
  const { onSuccessAuth, onErrorAuth } = useSuccessAuth();
  const { onDisconnectedNetwork } = useCheckNetwork();
  const { mutate: signIn, isPending } = useSignInMutation();
  const later = useLater();

  /** Shows an error. The address still counts as valid, so that the button stays enabled. */
  const fail = (errorMessage: string) => {
    onChange({ name: 'email', inputType: 'error', isValidate: true, errorMessage: '' });
    onChange({ name: 'password', inputType: 'error', errorMessage });
  };

  /** Leaves the hint that no address looks like this. */
  const clearErrors = () => {
    onChange({ name: 'email', inputType: form.email.errorMessage ? 'error' : 'default' });
    onChange({ name: 'password', inputType: 'default', errorMessage: '' });
  };

  const submit = () => {
    if (onDisconnectedNetwork(fail)) return;
    clearErrors();
    const { destRoute, paramsRoute, onSuccessAuth: proceed } = useNavigationStore.getState();
    signIn(
      { email: form.email.value, password: form.password.value },
      {
        onSuccess: async (result) => {
          if (await onSuccessAuth(result, destRoute, paramsRoute)) proceed?.();
          else fail(t('vod.settingAlarmAgainTryToastMsg'));
        },
        onError: (error) => {
          onErrorAuth(error);
          fail(toFailureText(error));
        },
      },
    );
  };

  return {
    form,
    isPending,
    onReset,
    onEmailChange: (value: string) => onChange({ name: 'email', value }),
    onPasswordChange: (value: string) => onChange({ name: 'password', value }),
    onEmailEndEditing: () => {
      const isValidate = emailRegEx2.test(form.email.value);
      onChange({
        name: 'email',
        isValidate,
        inputType: isValidate ? 'default' : 'error',
        errorMessage: isValidate ? '' : t('membership.emailValid'),
      });
    },
    isSubmitButtonDisabled: !form.email.value || !form.email.isValidate || !form.password.value,
    handleSubmit: () => later(submit, SUBMIT_DELAY),
    /** Takes away the password and the errors. */
    forgetPassword() {
      clearErrors();
      onReset('password');
    },
  };
}
