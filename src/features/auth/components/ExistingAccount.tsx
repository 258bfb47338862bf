import { useTranslation } from 'react-i18next';
import { Button } from '@/design/buttons/Button';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { LoginOr } from './LoginOr';

/** The way out of a sign-up for somebody who is a member already. */
export function ExistingAccount() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  return (
    <>
      <LoginOr />
      <Button
        type="ghost"
        size="48"
        width="100%"
        text={t('membership.alreadyAccount')}
        onPress={() => navigation.navigate(DirectRoutes.AUTH_SUBMIT)}
      />
    </>
  );
}
