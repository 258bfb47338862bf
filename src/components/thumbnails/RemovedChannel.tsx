import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { IcoLink } from '@/design/icons';

interface RemovedChannelProps {
  onSettingPress?: () => void;
  onUndoPress?: () => void;
}

/** Stands in the place of a thumbnail whose channel the viewer doesn't want to see. */
export function RemovedChannel({ onSettingPress, onUndoPress }: RemovedChannelProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.panel}>
      <Text type="body/b_sm_sb" color="label/labelSecondary">
        {t('common.channelRemoved')}
      </Text>
      <View style={styles.buttons}>
        <Button
          size="32"
          hierarchy="tertiary"
          text={t('common.setting')}
          icon={IcoLink}
          iconLocation="right"
          onPress={() => onSettingPress?.()}
        />
        <Button size="32" hierarchy="secondary" text={t('common.undo')} onPress={() => onUndoPress?.()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 16 },
  buttons: { flexDirection: 'row', gap: 8 },
});
