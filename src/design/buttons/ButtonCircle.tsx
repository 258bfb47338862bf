import { StyleSheet, View } from 'react-native';
import Cat from '@/assets/images/cat.jpeg';
import { Icon } from '@/design/Icon';
import type { Drawing } from '@/design/icons/drawing';
import type { ColorKey } from '@/design/tokens';
import { useTheme } from '@/design/useTheme';
import { Picture } from '@/platform/image';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';
import { toReach } from './toReach';

type CircleType = 'default' | 'clear' | 'filled';
type CircleHierarchy = 'primary' | 'secondary' | 'tertiary';

export interface ButtonCircleProps extends Omit<PressAreaProps, 'children'> {
  /** "filled" shows a picture. */
  type?: CircleType;
  hierarchy?: CircleHierarchy;
  size?: '56' | '48' | '44' | '40';
  icon?: Drawing;
  /** A key of the theme, or any colour. */
  iconColor?: ColorKey | (string & {});
  bgColor?: ColorKey;
  imageUri?: string;
  shadow?: boolean;
}

const backgrounds: Record<CircleHierarchy, ColorKey> = {
  primary: 'primary',
  secondary: 'fill/fillSecondary',
  tertiary: 'container/ctnBgSecondary',
};

const pressedLayers: Record<CircleHierarchy, ColorKey> = {
  primary: 'action/actFixedActiveDark',
  secondary: 'action/actActiveSecondary',
  tertiary: 'action/actActivePrimary',
};

const iconColors: Record<CircleHierarchy, ColorKey> = {
  primary: 'fill/fillFixedDark',
  secondary: 'fill/fillInverse',
  tertiary: 'fill/fillPrimary',
};

export function getBgColor(bgColor: ColorKey | undefined, type: CircleType, hierarchy: CircleHierarchy) {
  if (type !== 'default') return undefined;
  return (hierarchy === 'primary' && bgColor) || backgrounds[hierarchy];
}

export const getLayerBgColor = (pressed: boolean, type: CircleType, hierarchy: CircleHierarchy) =>
  pressed && type === 'default' ? pressedLayers[hierarchy] : undefined;

export const getButtonSize = (size: string) => ({ width: Number(size), height: Number(size) });

export function getButtonIconColor(pressed: boolean, type: CircleType, hierarchy: CircleHierarchy) {
  if (type === 'default') return iconColors[hierarchy];
  if (type === 'clear') return pressed && hierarchy === 'primary' ? 'accent/accentPrimary' : 'fill/fillPrimary';
  return undefined;
}

export function ButtonCircle({
  type = 'default',
  hierarchy = 'primary',
  size = '56',
  icon,
  iconColor,
  bgColor,
  imageUri,
  shadow = false,
  disabled,
  style,
  ...rest
}: ButtonCircleProps) {
  const { theme } = useTheme();
  const background = getBgColor(bgColor, type, hierarchy);
  const hasRing = type === 'filled' && !disabled;
  return (
    <PressArea
      hitSlop={toReach(Number(size), Number(size))}
      {...rest}
      disabled={disabled}
      style={[
        styles.surface,
        shadow && type !== 'clear' && styles.shadow,
        disabled && styles.dimmed,
        background && { backgroundColor: theme[background] },
        hasRing && { borderWidth: 4, borderColor: theme['action/actActivePrimary'] },
        style,
      ]}
    >
      {({ pressed }) => {
        const layerColor = getLayerBgColor(pressed, type, hierarchy);
        return (
          <View
            style={[
              styles.layer,
              getButtonSize(size),
              hasRing && styles.underRing,
              layerColor && { backgroundColor: theme[layerColor] },
            ]}
          >
            {type === 'filled' && <Picture source={imageUri ? { uri: imageUri } : Cat} style={styles.picture} />}
            {icon && <Icon icon={icon} color={iconColor ?? getButtonIconColor(pressed, type, hierarchy)} />}
          </View>
        );
      }}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start', borderRadius: 40, overflow: 'hidden' },
  shadow: { boxShadow: '0 0 4px rgba(0, 0, 0, 0.1)' },
  dimmed: { opacity: 0.5 },
  layer: { alignItems: 'center', justifyContent: 'center' },
  /** The ring stands inside the button's size. */
  underRing: { margin: -4 },
  picture: { ...StyleSheet.absoluteFill, borderRadius: 40 },
});
