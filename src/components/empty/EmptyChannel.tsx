import { StyleSheet } from 'react-native';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { IcoCharacterEmptyBox } from '@/design/icons';
import { useIsWide } from '@/stores/useDeviceStyleStore';

export function EmptyChannel({ contentText = '' }: { contentText?: string }) {
  const size = useIsWide() ? 120 : 100;
  return (
    <Column height={360} paddingVertical={44} alignItems="center" justifyContent="center" gap={24}>
      <Icon icon={IcoCharacterEmptyBox} size={size} />
      <Text type="body/b_md_r" color="label/labelTertiary" style={styles.text}>
        {contentText}
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
