import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { PressArea } from '@/design/buttons/PressArea';
import { formatCommaNumber } from '@/design/format/numbers';
import { Icon } from '@/design/Icon';
import { IcoGem } from '@/design/icons';
import { InputBox } from '@/design/inputs/InputBox';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';

const presets = ['10', '50', '100', '500', '1000'];

/** Members who lack at most so many gems read that they can buy them first, others only that they have too few. */
const LARGEST_GAP = 5000;

interface Props {
  /** As typed: digits alone. */
  amount: string;
  onChange: (amount: string) => void;
  /** Nothing is shown while it isn't known. */
  possessGem?: number;
  /** There is room for the input alone. */
  isCramped: boolean;
  onFocus: () => void;
  /** Called only when the amount is typed, not when it is chosen by a button. */
  onType: () => void;
  onCharge: () => void;
}

/** How many gems somebody gives, beside how many they have. */
export function GiftAmount({ amount, onChange, possessGem, isCramped, onFocus, onType, onCharge }: Props) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const gap = possessGem === undefined ? 0 : Number(amount) - possessGem;
  return (
    <View style={styles.group}>
      {!isCramped && (
        <View style={styles.row}>
          <Text type="body/b_md_r" color="label/labelSecondary" style={styles.label}>
            {t('itembilling.ownedGems')}
          </Text>
          <Text type="body/b_md_sb" color={gap > 0 ? 'error' : 'label/labelPrimary'}>
            {formatCommaNumber(possessGem)}
          </Text>
          <Button type="ghost" size="32" text={t('itembilling.charge')} onPress={onCharge} />
        </View>
      )}
      <InputBox
        size="56"
        value={amount}
        onChangeText={(text) => {
          onChange(text.replace(/\D/g, ''));
          onType();
        }}
        placeholder={t('itembilling.enterGemsToGift')}
        keyboardType="number-pad"
        onFocus={onFocus}
      >
        <Icon icon={IcoGem} size={20} style={styles.gem} />
      </InputBox>
      {gap > 0 && (
        <Text type="label/lb_xs_r" color="error">
          {t(gap > LARGEST_GAP ? 'itembilling.notEnoughGems' : 'itembilling.giftAfterPurchasingGems')}
        </Text>
      )}
      <View style={styles.row}>
        {presets.map((preset) => (
          <PressArea
            key={preset}
            role="radio"
            aria-checked={preset === amount}
            onPress={() => onChange(preset)}
            style={[
              styles.preset,
              {
                backgroundColor: theme['grey/alpha/lightMidAlpha10'],
                borderColor: preset === amount ? theme['accent/accentPrimary'] : 'transparent',
              },
            ]}
          >
            <Text type="label/lb_sm_sb" color="label/labelPrimary">
              {preset}
            </Text>
          </PressArea>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
  gem: { marginRight: 8 },
  preset: { flex: 1, alignItems: 'center', paddingVertical: 8, borderWidth: 1, borderRadius: 8 },
});
