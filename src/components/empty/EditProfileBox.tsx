import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Column } from '@/design/Column';
import { Text } from '@/design/Text';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import type { ImageEditProps } from './ImageEdit';
import { ImageEdit } from './ImageEdit';

export function EditProfileBox(props: ImageEditProps) {
  const { t } = useTranslation();
  const isWide = useIsWide();
  return (
    <Column width="100%" alignItems="center" gap={isWide ? 20 : 16} paddingVertical={isWide ? 16 : 12}>
      <ImageEdit {...props} />
      <Text type="body/b_sm_r" color="label/labelQuaternary" style={styles.rules}>
        {t('accountmanagement.imageDescription')}
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create({ rules: { textAlign: 'center' } });
