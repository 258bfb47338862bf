import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import type { ButtonProps } from '@/design/buttons/Button';
import { Button } from '@/design/buttons/Button';
import { IcoArrowLeft } from '@/design/icons';
import { useIsWide } from '@/stores/useDeviceStyleStore';

interface BottomLayerHeaderProps {
  title?: string;
  onBackClick?: ButtonProps['onPress'];
  style?: StyleProp<ViewStyle>;
}

export function BottomLayerHeader({ title = '', onBackClick, style }: BottomLayerHeaderProps) {
  const isWide = useIsWide();
  return (
    <View style={[styles.row, style]}>
      <Button
        type="clear"
        size="44"
        icon={IcoArrowLeft}
        spokenName="Back"
        onPress={onBackClick}
        style={[styles.back, isWide && styles.wide]}
      />
      <Text type="heading/h_lg_sb" color="label/labelPrimary" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  back: { alignSelf: 'center' },
  wide: { marginLeft: 4 },
  title: { flexShrink: 1, marginLeft: 4 },
});
