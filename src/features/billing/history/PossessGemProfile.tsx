import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { formatCommaNumber } from '@/design/format/numbers';
import { Icon } from '@/design/Icon';
import { IcoGemFill } from '@/design/icons';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';

export interface PossessGemProfileProps {
  /** Nothing is shown while it isn't known. */
  possessGem?: number;
  onGemChargeSheetShow: () => void;
}

/** The member's gems, and the way to more. */
export function PossessGemProfile({ possessGem, onGemChargeSheetShow }: PossessGemProfileProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={[styles.box, { backgroundColor: theme['container/ctnBgSecondary'] }]}>
      <Text type="label/lb_sm_r" color="label/labelSecondary">
        {t('itembilling.currentlyOwnedItem', { itemName: 'Gem' })}
      </Text>
      <View style={styles.row}>
        <Icon icon={IcoGemFill} size={24} />
        <Text type="heading/h_md_sb" color="label/labelPrimary" style={styles.amount}>
          {formatCommaNumber(possessGem)}
        </Text>
        <Button size="32" text={t('accountmanagement.topupWallet')} onPress={onGemChargeSheetShow} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, marginHorizontal: 16, marginTop: 16, padding: 16, borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  amount: { flex: 1 },
});
