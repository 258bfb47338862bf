import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import type { Drawing } from '@/design/icons/drawing';
import type { ColorKey, TypographyKey } from '@/design/tokens';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';
import { toReach } from './toReach';

type LinkHierarchy = 'link' | 'primary' | 'secondary' | 'tertiary';
type LinkSize = 'md' | 'sm';

interface ButtonTextProps extends Omit<PressAreaProps, 'children'> {
  hierarchy?: LinkHierarchy;
  size?: LinkSize;
  text?: string;
  /** Stands between the label and the icon. */
  children?: ReactNode;
  icon?: Drawing;
}

const colors: Record<LinkHierarchy, ColorKey> = {
  link: 'link',
  primary: 'accent/accentPrimary',
  secondary: 'label/labelPrimary',
  tertiary: 'label/labelTertiary',
};

export const getTextColor = (hierarchy: LinkHierarchy, disabled: boolean): ColorKey =>
  disabled ? 'label/labelDisabled' : colors[hierarchy];

export const getIconColor = getTextColor;

export const getButtonText = (size: LinkSize): TypographyKey =>
  size === 'md' ? 'callToAction/cta_md_r' : 'callToAction/cta_sm_r';

export const getButtonIconSize = (size: LinkSize) => (size === 'md' ? 20 : 16);

export function ButtonText({
  hierarchy = 'primary',
  size = 'md',
  text,
  children,
  icon,
  disabled,
  style,
  ...rest
}: ButtonTextProps) {
  const isDisabled = Boolean(disabled);
  return (
    <PressArea
      hitSlop={toReach(getButtonIconSize(size))}
      {...rest}
      disabled={isDisabled}
      style={[styles.surface, style]}
    >
      {({ pressed }) => (
        <View style={[styles.layer, pressed && styles.pressed]}>
          <Text type={getButtonText(size)} color={getTextColor(hierarchy, isDisabled)} style={styles.label}>
            {text}
          </Text>
          {children}
          {icon && (
            <Icon
              icon={icon}
              size={getButtonIconSize(size)}
              color={getIconColor(hierarchy, isDisabled)}
              style={styles.icon}
            />
          )}
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start' },
  layer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  label: { flexShrink: 1 },
  icon: { marginLeft: 4 },
});
