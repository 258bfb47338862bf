import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { IcoPlus } from '@/design/icons';
import { RowFrame } from '@/design/rows/RowFrame';
import { useTheme } from '@/design/useTheme';

export function ChannelTransformAddChannel({ onAdd }: { onAdd: () => void }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <RowFrame hasControls={false} onPress={onAdd}>
      <View style={[styles.place, { borderColor: theme['stroke/strokeSecondary'] }]}>
        <Icon icon={IcoPlus} color="fill/fillTertiary" />
      </View>
      <Text type="body/b_md_sb" color="label/labelPrimary" style={styles.text}>
        {t('accountmanagement.addChannel')}
      </Text>
    </RowFrame>
  );
}

const styles = StyleSheet.create({
  place: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 56 / 3,
  },
  text: { flex: 1, marginLeft: 12 },
});
