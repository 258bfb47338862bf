import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { formatCommaNumber } from '@/design/format/numbers';
import { IcoGemFill } from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface WalletBoxProps {
  /** Nothing is shown while it isn't known. */
  walletAmount?: number;
  onCharge?: () => void;
}

/** The member's gems, and the ways to more of them and to what became of them. */
export function WalletBox({ walletAmount, onCharge }: WalletBoxProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigation } = useStackNavigation();
  return (
    <Column gap={12} style={[styles.box, { backgroundColor: theme['container/ctnBgSecondary'] }]}>
      <Row alignItems="center" gap={8}>
        <Icon icon={IcoGemFill} size={24} />
        <Text type="heading/h_md_sb" color="label/labelPrimary" style={styles.amount}>
          {formatCommaNumber(walletAmount)}
        </Text>
        <Button
          hierarchy="secondary"
          size="32"
          alignSelf="center"
          text={t('accountmanagement.topupWallet')}
          onPress={onCharge}
        />
      </Row>
      <Button
        hierarchy="tertiary"
        size="40"
        width="100%"
        text={t('accountmanagement.myWallet')}
        onPress={() => navigation.navigate(DirectRoutes.WALLET_HISTORY)}
      />
    </Column>
  );
}

const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 16 },
  amount: { flex: 1 },
});
