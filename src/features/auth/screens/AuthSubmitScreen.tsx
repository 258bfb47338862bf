import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import { FormField } from '@/components/fields/FormField';
import { Button } from '@/design/buttons/Button';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthStore } from '../state/useAuthStore';
import { AuthForm } from '../components/AuthForm';
import { LinkRow } from '../LinkRow';
import { LoginOr } from '../components/LoginOr';
import { useSignIn } from '../hooks/useSignIn';

/** The sign-in with an e-mail address and a password. */
export function AuthSubmitScreen() {
  const { t } = useTranslation();
  const { navigation, route } = useStackNavigation<typeof DirectRoutes.AUTH_SUBMIT>();
  const { form, isPending, isSubmitButtonDisabled, ...signIn } = useSignIn();
  const passwordInput = useRef<TextInput>(null);
  useEffect(() => useAuthStore.getState().resetAuthStore(), []);

  const forgetPassword = useEffectEvent(signIn.forgetPassword);
  useEffect(() => {
    if (route.params?.hasNewPassword) forgetPassword();
  }, [route.params]);

  return (
    <AuthForm title={t('membership.titleLoginEmail')} isPending={isPending}>
      <FormField
        kind="email"
        field={form.email}
        placeholder={t('membership.emailPlaceholder')}
        autoFocus
        autoComplete="username"
        next={passwordInput}
        onChangeText={signIn.onEmailChange}
        onBlur={signIn.onEmailEndEditing}
        onClear={() => signIn.onReset('email')}
      />
      <FormField
        kind="password"
        field={form.password}
        inputRef={passwordInput}
        placeholder={t('membership.pwPlaceholder')}
        autoComplete="current-password"
        returnKeyType="go"
        onChangeText={signIn.onPasswordChange}
        onClear={() => signIn.onReset('password')}
        onSubmitEditing={() => isSubmitButtonDisabled || signIn.handleSubmit()}
      />
      <Button
        size="48"
        width="100%"
        text={t('membership.loginButton')}
        disabled={isSubmitButtonDisabled}
        onPress={signIn.handleSubmit}
      />
      <LoginOr />
      <Button
        type="ghost"
        size="48"
        width="100%"
        text={t('membership.emailSignUp')}
        onPress={() => navigation.navigate(DirectRoutes.BIRTH)}
      />
      <LinkRow
        hint={t('membership.forgotPw')}
        link={t('membership.findPw')}
        onPress={() => navigation.navigate(DirectRoutes.EMAIL_FORGETPW)}
      />
    </AuthForm>
  );
}
