import { useTranslation } from 'react-i18next';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { AccountNotice } from '../components/AccountNotice';

/** Tells that the account with this address was deleted. */
export function AccountLeaved() {
  const { t } = useTranslation();
  const { navigation, route } = useStackNavigation<typeof DirectRoutes.ACCOUNT_LEAVED>();
  const leave = () => navigation.replace(route.params.socialPlatform ? DirectRoutes.AUTH : DirectRoutes.AUTH_SUBMIT);
  return (
    <AccountNotice
      {...route.params}
      title={t('membership.titleAccountWithdraw')}
      lines={[t('membership.descriptionAccountWithdraw1'), t('membership.descriptionAccountWithdraw2')]}
      button={{ text: t('membership.buttonAccountWithdraw'), hierarchy: 'tertiary', onPress: leave }}
    />
  );
}
