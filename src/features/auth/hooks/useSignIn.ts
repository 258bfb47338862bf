import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ApiError } from '@/api/http/ApiError';
import { useCheckNetwork } from '@/hooks/useCheckNetwork';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { useSignInMutation } from '../authQueries';
import { emailRegEx2 } from '../emailRules';
import { useSuccessAuth } from '../useSuccessAuth';

/** Presses closer together than this are one. */
const SUBMIT_DELAY = 300;

interface Field {
  value: string;
  inputType: 'default' | 'error';
  /** Of the e-mail: it looks like an address. */
  isValidate: boolean;
  errorMessage: string;
}

const emptyField: Field = { value: '', inputType: 'default', isValidate: true, errorMessage: '' };

/** The sign-in with an e-mail address. An error stays under its field while the member types. */
export function useSignIn() {
  const [form, setForm] = useState({ email: emptyField, password: emptyField });
  const { t } = useTranslation();
  const { onSuccessAuth, onErrorAuth } = useSuccessAuth();
  const { onDisconnectedNetwork } = useCheckNetwork();
  const { mutate: signIn, isPending } = useSignInMutation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const change = (name: keyof typeof form, changes: Partial<Field>) =>
    setForm((shown) => ({ ...shown, [name]: { ...shown[name], ...changes } }));

  const fail = (errorMessage: string) => {
    change('email', { inputType: 'error', isValidate: true });
    change('password', { inputType: 'error', errorMessage });
  };

  const submit = () => {
    if (onDisconnectedNetwork(fail)) return;
    const { destRoute, paramsRoute, onSuccessAuth: proceed } = useNavigationStore.getState();
    signIn(
      { email: form.email.value, password: form.password.value },
      {
        onSuccess: async (result) => {
          await onSuccessAuth(result, destRoute, paramsRoute);
          proceed?.();
        },
        onError: (error) => {
          onErrorAuth(error);
          fail(error instanceof ApiError ? error.message : t('membership.problem'));
        },
      },
    );
  };

  return {
    form,
    isPending,
    onEmailChange: (value: string) => change('email', { value }),
    onPasswordChange: (value: string) => change('password', { value }),
    onEmailEndEditing: () => {
      const isValidate = emailRegEx2.test(form.email.value);
      change('email', { isValidate, inputType: isValidate ? 'default' : 'error' });
    },
    onReset: (name: keyof typeof form) => change(name, emptyField),
    isSubmitButtonDisabled: !form.email.value || !form.email.isValidate || !form.password.value,
    handleSubmit: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(submit, SUBMIT_DELAY);
    },
  };
}
