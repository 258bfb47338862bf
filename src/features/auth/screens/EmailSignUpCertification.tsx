import { useTranslation } from 'react-i18next';
import { Button } from '@/design/buttons/Button';
import { EmailProofFields } from '../EmailProofFields';
import { ExistingAccount } from '../components/ExistingAccount';
import { SignUpStep } from '../components/SignUpStep';
import { useEmailSignUp } from '../hooks/useEmailSignUp';

/** The step of a sign-up that asks for an address and for the code that was sent to it. */
export function EmailSignUpCertification() {
  const { t } = useTranslation();
  const proof = useEmailSignUp();
  return (
    <SignUpStep heading={t('membership.titleEmailSignup')}>
      <EmailProofFields proof={proof} emailPlaceholder={t('membership.emailPlaceholder')} autoFocus />
      <Button
        size="48"
        width="100%"
        text={t('membership.nextButton')}
        disabled={proof.isDisableNextButton}
        onPress={proof.onVerifyOtpSubmit}
      />
      <ExistingAccount />
    </SignUpStep>
  );
}
