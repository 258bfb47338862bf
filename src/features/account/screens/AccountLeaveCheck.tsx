import { useTranslation } from 'react-i18next';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Loading } from '@/design/Loading';
import { Text } from '@/design/Text';
import { AccountManagementGroup } from '../components/AccountManagementGroup';
import { PasswordCheckFields } from '../components/PasswordCheckFields';
import { useAccountLeaveCheck } from '../hooks/useAccountLeaveCheck';

/** The last step out of an e-mail account. */
export function AccountLeaveCheck() {
  const { t } = useTranslation();
  const check = useAccountLeaveCheck();
  return (
    <TitledScreen title={t('accountmanagement.leaveCheck')} bottomInset={false}>
      <AccountManagementGroup>
        <Text type="body/b_md_r" color="label/labelSecondary">
          {t('accountmanagement.leaveReasonDescription')}
        </Text>
        <PasswordCheckFields check={check} submitText={t('common.yesButtonTitle')} />
      </AccountManagementGroup>
      {check.isPending && <Loading type="full" />}
    </TitledScreen>
  );
}
