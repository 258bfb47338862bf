import { useTranslation } from 'react-i18next';
import { FormField } from '@/components/fields/FormField';
import { Button } from '@/design/buttons/Button';
import { ExistingAccount } from '../components/ExistingAccount';
import { SignUpStep } from '../components/SignUpStep';
import { usePwSignup } from '../hooks/usePwSignup';
import { useSignupNavigate } from '../hooks/useSignupNavigate';

/** The step of a sign-up that asks for a password. */
export function EmailSignUpPassword() {
  const { t } = useTranslation();
  const { email, onNextStep } = useSignupNavigate();
  const { form, lines, isAllowed, ...step } = usePwSignup(email);
  const goOn = () => onNextStep('password', form.password.value, step.onExpireSignupSession);

  return (
    <SignUpStep heading={t('membership.titlePwSignup')}>
      <FormField
        kind="password"
        field={form.password}
        inputRef={step.passwordInputRef}
        placeholder={t('membership.pwPlaceholder')}
        autoFocus
        autoComplete="new-password"
        returnKeyType="go"
        lines={lines}
        onChangeText={step.onPasswordChange}
        onSubmitEditing={() => isAllowed && goOn()}
      />
      <Button size="48" width="100%" text={t('membership.nextButton')} disabled={!isAllowed} onPress={goOn} />
      <ExistingAccount />
    </SignUpStep>
  );
}
