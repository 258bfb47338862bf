import { useTranslation } from 'react-i18next';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Button } from '@/design/buttons/Button';
import { Text } from '@/design/Text';
import { EmailProofFields } from '@/features/auth/EmailProofFields';
import { useUserStore } from '@/stores/useUserStore';
import { AccountManagementGroup } from '../components/AccountManagementGroup';
import { useChangeEmail } from '../hooks/useChangeEmail';

export function ChangeEmail() {
  const { t } = useTranslation();
  const proof = useChangeEmail();
  const isSocial = useUserStore(({ userInfo }) => Boolean(userInfo?.socialPlatform));
  return (
    <TitledScreen title={t('accountmanagement.changeEmailScreenTitle')} bottomInset={false}>
      <AccountManagementGroup>
        <Text type="body/b_md_r" color="label/labelSecondary">
          {t(`accountmanagement.${isSocial ? 'changeEmailSnsDescription' : 'changeEmailDescription'}`)}
        </Text>
        <EmailProofFields proof={proof} emailPlaceholder={t('accountmanagement.changeEmailEmailPlaceholder')} />
        <Button
          size="56"
          width="100%"
          text={t('common.saveButtonText')}
          disabled={proof.isDisableNextButton}
          onPress={proof.onVerifyOtpSubmit}
        />
      </AccountManagementGroup>
    </TitledScreen>
  );
}
