import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { IcoLiveDot } from './icons';
import type { ColorKey } from './tokens';
import { useTheme } from './useTheme';
import type { AvatarSize } from './Avatar';

interface LiveMarkProps {
  /** The size of the avatar that the mark belongs to. */
  size: AvatarSize;
  form: 'dot' | 'icon';
  fillColor: ColorKey;
  strokeColor: ColorKey;
}

interface Dot {
  size: number;
  ring: number;
  /** How far the mark stands out beyond the avatar. */
  outside: number;
}

const small: Dot = { size: 12, ring: 2, outside: 3 };

/** How the mark looks at each avatar. The smallest and the largest have none. */
const dots: Partial<Record<AvatarSize, Dot>> = {
  28: small,
  40: small,
  56: { size: 20, ring: 4, outside: 6 },
  64: { size: 24, ring: 4, outside: 6 },
};

export function LiveMark({ size, form, fillColor, strokeColor }: LiveMarkProps) {
  const { theme } = useTheme();

  if (form === 'icon') {
    return (
      <View style={[styles.mark, styles.pill, { backgroundColor: theme[strokeColor] }]}>
        <View style={[styles.pillContent, { backgroundColor: theme['red/red500'] }]}>
          <Icon icon={IcoLiveDot} size={16} color="fill/fillFixedLight" />
        </View>
      </View>
    );
  }

  const dot = dots[size];
  if (!dot) return null;
  const place = { top: -dot.outside, right: -dot.outside, width: dot.size, height: dot.size, padding: dot.ring };
  return (
    <View style={[styles.mark, place, { backgroundColor: theme[strokeColor] }]}>
      <View style={[styles.dot, { backgroundColor: theme[fillColor] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', borderRadius: 999 },
  dot: { flex: 1, borderRadius: 999 },
  pill: { top: -4, right: -4, padding: 4 },
  pillContent: { height: 16, paddingHorizontal: 4, borderRadius: 999 },
});
