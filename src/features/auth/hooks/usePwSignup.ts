import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { emptyField, useForm } from '@/hooks/useForm';
import { useScreenFocus } from '@/hooks/useScreenFocus';
import { usePasswordRules } from '../usePasswordRules';

/** The step of a sign-up that asks for a password. The field is emptied when the member leaves the step. */
export function usePwSignup(email: string) {
  const { form, onChange, onReset } = useForm({ password: emptyField });
  const passwordInputRef = useRef<TextInput>(null);
  useScreenFocus({ onBlur: () => onReset('password') });

  return {
    form,
    passwordInputRef,
    ...usePasswordRules(form.password.value, email),
    onPasswordChange: (text: string) => onChange({ name: 'password', value: text.replace(/\s/g, '') }),
    onReset,
    onExpireSignupSession: (errorMessage: string) => onChange({ name: 'password', inputType: 'error', errorMessage }),
  };
}
