import { useTranslation } from 'react-i18next';
import { Column } from '@/design/Column';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { DirectRoutes } from '@/navigation/routes';
import { useCheckLogin } from '@/navigation/useCheckLogin';

/** What the My tab says to somebody who isn't signed in. */
export function LoginGuide() {
  const { t } = useTranslation();
  const { onCheckLogin } = useCheckLogin();
  return (
    <Column gap={12}>
      <Text type="label/lb_md_r" color="label/labelSecondary">
        {t('accountmanagement.loginGuide')}
      </Text>
      <Button
        width="100%"
        text={t('membership.loginButton')}
        onPress={() => onCheckLogin({ destRoute: DirectRoutes.MYINFO })}
      />
    </Column>
  );
}
