import { useTranslation } from 'react-i18next';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { AccountNotice } from '../components/AccountNotice';

/** Tells that somebody has signed up with this address before. */
export function AccountUsed() {
  const { t } = useTranslation();
  const { navigation, route } = useStackNavigation<typeof DirectRoutes.ACCOUNT_USED>();
  const { socialPlatform } = route.params;
  const signIn = () =>
    socialPlatform ? navigation.navigate(DirectRoutes.AUTH) : navigation.replace(DirectRoutes.AUTH_SUBMIT);
  return (
    <AccountNotice
      {...route.params}
      title={t('membership.titleAccountUsed')}
      lines={[t('membership.descriptionAccountUsed1'), t('membership.descriptionAccountUsed2')]}
      button={{ text: t('membership.buttonAccountUsed'), hierarchy: 'primary', onPress: signIn }}
      onPressLogo={() => navigation.navigate(DirectRoutes.HOME_TAB, { screen: DirectRoutes.HOME })}
    />
  );
}
