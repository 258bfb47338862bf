import { StyleSheet, View } from 'react-native';
import { Badge } from '@/design/Badge';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';
import { IcoTralling } from '@/design/icons';
import type { ColorKey } from '@/design/tokens';
import { useTheme } from '@/design/useTheme';

interface DropdownMenuProps extends Omit<PressAreaProps, 'children'> {
  type?: 'default' | 'fill';
  value: string;
  badge?: string;
}

const layers: Record<'default' | 'fill', { still?: ColorKey; pressed: ColorKey }> = {
  fill: { still: 'action/actActiveQuaternary', pressed: 'grey/alpha/lightMidAlpha10' },
  default: { pressed: 'action/actHoverPrimary' },
};

/** Opens the sheet that a list is sorted or filtered by. */
export function DropdownMenu({ type = 'default', value, badge, style, ...rest }: DropdownMenuProps) {
  const { theme } = useTheme();
  return (
    <PressArea {...rest} style={[styles.surface, style]}>
      {({ pressed }) => {
        const color = layers[type][pressed ? 'pressed' : 'still'];
        return (
          <View style={[styles.layer, type === 'fill' && styles.fill, color && { backgroundColor: theme[color] }]}>
            <Text type="body/b_sm_r" color="label/labelTertiary" style={styles.gap}>
              {value}
            </Text>
            {badge ? (
              <View style={styles.gap}>
                <Badge value={badge} />
              </View>
            ) : null}
            <Icon icon={IcoTralling} size={16} color="fill/fillTertiary" />
          </View>
        );
      }}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start', height: 28, borderRadius: 8 },
  layer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 28,
    paddingHorizontal: 4,
    borderRadius: 8,
  },
  fill: { paddingLeft: 8 },
  gap: { marginRight: 4 },
});
