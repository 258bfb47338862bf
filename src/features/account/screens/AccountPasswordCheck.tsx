import { useTranslation } from 'react-i18next';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Loading } from '@/design/Loading';
import { Text } from '@/design/Text';
import { LinkRow } from '@/features/auth/LinkRow';
import { usePasswordCheck } from '@/features/auth/usePasswordCheck';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { AccountManagementGroup } from '../components/AccountManagementGroup';
import { PasswordCheckFields } from '../components/PasswordCheckFields';
import { useLateFocus } from '../hooks/useLateFocus';

/** Asks for the password before the account's own page opens. */
export function AccountPasswordCheck() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const check = usePasswordCheck();
  const inputRef = useLateFocus();
  return (
    <TitledScreen title={t('accountmanagement.passwordCheckTitle')} bottomInset={false}>
      <AccountManagementGroup>
        <Text type="body/b_md_r" color="label/labelSecondary">
          {t('accountmanagement.passwordCheckDescription')}
        </Text>
        <PasswordCheckFields check={check} submitText={t('membership.loginButton')} inputRef={inputRef} />
        <LinkRow
          hint={t('accountmanagement.passwordCheckForgetPasswordText')}
          link={t('accountmanagement.passwordCheckResetPasswordText')}
          onPress={() => navigation.navigate(DirectRoutes.EMAIL_FORGETPW)}
        />
      </AccountManagementGroup>
      {check.isPending && <Loading type="full" />}
    </TitledScreen>
  );
}
