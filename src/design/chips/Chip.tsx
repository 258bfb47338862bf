import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';
import { toReach } from '@/design/buttons/toReach';
import type { ColorKey, TypographyKey } from '@/design/tokens';
import { useTheme } from '@/design/useTheme';

type ChipType = 'default' | 'accent';
type ChipHierarchy = 'primary' | 'secondary';
type ChipSize = '24' | '32' | '40';

interface ChipProps extends Omit<PressAreaProps, 'children'> {
  type?: ChipType;
  hierarchy?: ChipHierarchy;
  size?: ChipSize;
  text?: string;
  /** The chosen one of a group. */
  isActive?: boolean;
}

const typographies: Record<ChipSize, TypographyKey> = {
  '24': 'label/lb_xs_r',
  '32': 'label/lb_sm_r',
  '40': 'label/lb_sm_sb',
};

export function getBgColor(type: ChipType, hierarchy: ChipHierarchy): ColorKey {
  if (type === 'accent') return 'container/ctnBgSecondary';
  return hierarchy === 'primary' ? 'container/ctnBgPrimary' : 'container/ctnBgQuinary';
}

export const getChipSize = (size: ChipSize) => sizes[size];

export const getChipText = (size: ChipSize) => typographies[size];

export function getChipColor(type: ChipType, pressed: boolean, isActive: boolean): ColorKey {
  if (type === 'accent') return 'accent/accentPrimary';
  return pressed || isActive ? 'label/labelSecondary' : 'label/labelQuaternary';
}

export function Chip({
  type = 'default',
  hierarchy = 'primary',
  size = '24',
  text,
  isActive = false,
  style,
  ...rest
}: ChipProps) {
  const { theme } = useTheme();
  return (
    <PressArea
      hitSlop={toReach(Number(size))}
      {...rest}
      style={[styles.surface, { backgroundColor: theme[getBgColor(type, hierarchy)] }, style]}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.layer,
            getChipSize(size),
            pressed && { backgroundColor: theme['action/actActiveQuaternary'] },
          ]}
        >
          <Text type={getChipText(size)} color={getChipColor(type, pressed, isActive)}>
            {text}
          </Text>
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start', borderRadius: 36, overflow: 'hidden' },
  layer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

const sizes = StyleSheet.create({
  '24': { height: 24, paddingHorizontal: 6 },
  '32': { height: 32, paddingHorizontal: 8 },
  '40': { height: 40, paddingHorizontal: 12 },
});
