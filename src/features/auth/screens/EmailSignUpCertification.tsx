import { useTranslation } from 'react-i18next';
import { FormField } from '@/components/fields/FormField';
import { Button } from '@/design/buttons/Button';
import { ExistingAccount } from '../components/ExistingAccount';
import { SignUpStep } from '../components/SignUpStep';
import { useEmailSignUp } from '../hooks/useEmailSignUp';

const CODE_LENGTH = 6;

/** The step of a sign-up that asks for an address and for the code that was sent to it. */
export function EmailSignUpCertification() {
  const { t } = useTranslation();
  const { form, isCorrectEmail, timeDisplay, ...step } = useEmailSignUp();
  const isEmailUnusable = !form.email.value || !form.email.isValidate;

  return (
    <SignUpStep heading={t('membership.titleEmailSignup')}>
      <FormField
        kind="email"
        field={form.email}
        placeholder={t('membership.emailPlaceholder')}
        autoFocus
        onChangeText={step.onEmailChange}
        onBlur={step.onEmailEndEditing}
        onClear={() => step.onReset('email')}
        button={
          <Button
            hierarchy="secondary"
            size="56"
            text={t(isCorrectEmail ? 'membership.resend' : 'membership.verifyButton')}
            disabled={isEmailUnusable}
            onPress={step.onVerifyEmailSubmit}
          />
        }
      />
      <FormField
        kind="code"
        field={form.otp}
        inputRef={step.inputRef}
        placeholder={t('membership.otpPlaceholder')}
        timeLeft={isCorrectEmail ? timeDisplay : undefined}
        onChangeText={step.onOtpChange}
        onClear={() => step.onReset('otp')}
      />
      <Button
        size="48"
        width="100%"
        text={t('membership.nextButton')}
        disabled={isEmailUnusable || form.otp.value.length < CODE_LENGTH}
        onPress={step.onVerifyOtpSubmit}
      />
      <ExistingAccount />
    </SignUpStep>
  );
}
