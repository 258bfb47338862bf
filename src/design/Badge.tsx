import type { ViewProps } from 'react-native';
import { StyleSheet, Text, View } from 'react-native';
import { getFont } from './getFont';
import type { ColorKey, TypographyKey } from './tokens';
import { useTheme } from './useTheme';

type BadgeSize = 'sm' | 'md';
type BadgeHierarchy = 'primary' | 'accent';
type BadgeWeight = 'r' | 'sb';

interface BadgeProps extends ViewProps {
  value?: string | number;
  size?: BadgeSize;
  hierarchy?: BadgeHierarchy;
  fontWeightBadge?: BadgeWeight;
}

export const getBgColor = (hierarchy: BadgeHierarchy): ColorKey =>
  hierarchy === 'accent' ? 'accent/accentPrimary' : 'fill/fillQuaternary';

export const getBadgeColor = (hierarchy: BadgeHierarchy): ColorKey =>
  hierarchy === 'accent' ? 'label/labelInverse' : 'label/labelSecondary';

export const getBadgeSize = (size: BadgeSize) =>
  size === 'md' ? { height: 28, minWidth: 32 } : { height: 16, minWidth: 20 };

export const getBadgeText = (size: BadgeSize, weight: BadgeWeight): TypographyKey =>
  `label/lb_${size === 'md' ? 'sm' : 'xs'}_${weight}`;

export function Badge({
  value = '0',
  size = 'sm',
  hierarchy = 'primary',
  fontWeightBadge = 'r',
  style,
  ...rest
}: BadgeProps) {
  const { theme } = useTheme();
  return (
    <View
      {...rest}
      style={[styles.badge, getBadgeSize(size), { backgroundColor: theme[getBgColor(hierarchy)] }, style]}
    >
      <Text
        allowFontScaling={false}
        style={[getFont(getBadgeText(size, fontWeightBadge)), { color: theme[getBadgeColor(hierarchy)] }]}
      >
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 20,
  },
});
