import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { BrandLogo } from '@/components/headers/BrandLogo';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** The farewell to somebody who has deleted the account. */
export function AccountLeaveComplete() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  return (
    <BasicContainer style={styles.page}>
      <BrandLogo width={114} height={34} />
      <Text type="body/b_md_r" color="label/labelSecondary" style={styles.text}>
        {t('accountmanagement.leaveCompleteDescription')}
      </Text>
      <Button
        hierarchy="secondary"
        size="48"
        width="100%"
        alignSelf="center"
        style={styles.button}
        text={t('accountmanagement.leaveCompleteButton')}
        onPress={() => navigation.navigate(DirectRoutes.HOME_TAB, { screen: DirectRoutes.HOME })}
      />
    </BasicContainer>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 24, paddingHorizontal: 16 },
  text: { textAlign: 'center' },
  button: { maxWidth: 400 },
});
