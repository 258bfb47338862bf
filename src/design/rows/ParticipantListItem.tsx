import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';

interface ParticipantListItemProps extends Omit<PressAreaProps, 'children'> {
  label?: string;
}

export const ParticipantListItem = ({ label, style, ...rest }: ParticipantListItemProps) => (
  <PressArea {...rest} style={[styles.area, style]}>
    {({ pressed }) => (
      <Text type="body/b_md_sb" color={pressed ? 'label/labelSecondary' : 'label/labelTertiary'} style={styles.label}>
        {label}
      </Text>
    )}
  </PressArea>
);

const styles = StyleSheet.create({
  area: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center' },
  label: { lineHeight: 18 },
});
